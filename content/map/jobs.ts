import { previewJobs } from './preview';

export const jobs = [...previewJobs];

/** What a node answers when it is updated. Between 2 and 999 it goes on, from 1000 on it is done, below 0 it failed. */
export const BTRunningStatus = {
  EXECUTING: 0,
  FINISHED: 1,
  /** Never answered: a leaf that something more important ends is told so. */
  TRANSITION: 2,
  USER_EXECUTING: 100,
  USER_FINISHED: 1000,

  IsOK: (status: number): boolean => status === 1 || status >= 1000,
  IsError: (status: number): boolean => status < 0,
  IsFinished: (status: number): boolean => status === 1 || status >= 1000 || status < 0,
  IsExecuting: (status: number): boolean => !BTRunningStatus.IsFinished(status),
};

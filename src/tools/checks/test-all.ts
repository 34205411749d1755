/*
 * Runs four self-tests in turn, adds their counts and errors to its own, and prints a single
 * report once all are done.
 */
import { TestBase } from './test-base';
import { TestCast, TestChat, TestSkillComponent } from './test-parts';
import { TestSkill } from './test-skill';

/** All self-tests, and what they found together. */
export class TestAll extends TestBase {
  protected override readonly name = 'TestAll';

  protected override TestAll(): void {
    for (const Part of [TestSkill, TestSkillComponent, TestChat, TestCast])
      this.add(new Part(this.app).Test());
    this.print();
  }
}

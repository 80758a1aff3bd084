/*
 * Remembers which topic and which issue the reader has opened, so that the help screens can pass
 * them on without route parameters. Choosing fills the fields and clearing puts back -1 and empty
 * texts.
 */
import { makeAutoObservable, observableRef } from 'mobx';
import type { RootStore } from '@/app/RootStore';
import type { Issue, Topic } from '../models/topic';

/** The reader's place in the help centre. */
export class HelpCenterUIStore {
  topic = '';
  topicId = -1;
  issues: readonly Issue[] = [];
  issuesTitle = '';
  issuesId = -1;
  detailTitle = '';
  detail = '';

  constructor(readonly rootStore: RootStore) {
    // The list of issues is only ever replaced, so its reference is all that's watched. Bound
    // methods can serve as effect cleanups.
    makeAutoObservable(this, { rootStore: false, issues: observableRef }, { autoBind: true });
  }

  chooseTopic({ id, title, issues }: Topic): void {
    this.topic = title;
    this.topicId = id;
    this.issues = issues;
  }
  chooseIssue({ id, title, detail }: Issue): void {
    this.issuesId = id;
    this.issuesTitle = title;
    this.detailTitle = detail?.title ?? '';
    this.detail = detail?.detail ?? '';
  }
  /**
   * Goes through chooseTopic, so that both ways set the same three fields.
   */
  clearIssuses(): void {
    this.chooseTopic({ id: -1, title: '', issues: [] });
  }
  clearDetail(): void {
    // With no detail given, the article's title and text become empty too.
    this.chooseIssue({ id: -1, title: '' });
  }

  /** No service takes feedback on an article. */
  likeFeedback(): void {}
  unLikeFeedback(): void {}
}

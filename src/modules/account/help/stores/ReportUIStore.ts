/*
 * Keeps the draft of a report, the box of sent ones, and the chat about the chosen one. The form
 * writes into the draft; sending turns it into a box entry and starts a blank one. Lists and
 * reports are replaced by new objects at each change, which is what tells the screens to redraw.
 */
import { makeAutoObservable, observableRef } from 'mobx';
import type { RootStore } from '@/app/RootStore';
import { ColorManager } from '@/common/components/Base/theme/ColorManager';
import { t } from '@/core/locale/Translations';
import { onMemberChange } from '@/core/state/onMemberChange';
import {
  blankReport,
  dataChat,
  type IssueBoxEntry,
  issueBox,
  type Message,
  OWN_USER,
  type ProblemReport,
} from '../models/reports';

/** The id and the date of what is added to a list now. */
const nextIn = (list: readonly { id: number }[]) => ({
  id: (list.at(-1)?.id ?? 0) + 1,
  date: new Date().toISOString(),
});

/** Problem reports and their conversation. They are held in memory and go nowhere. */
export class ReportUIStore {
  /** The sheet of kinds is open. */
  visibleModal = false;
  makeReport: ProblemReport = blankReport;
  issueSelected: IssueBoxEntry = blankReport;
  issueBox: readonly IssueBoxEntry[] = [];
  chat: readonly Message[] = [];
  inputChat = '';

  constructor(readonly rootStore: RootStore) {
    // observableRef watches only the reference: a change inside one of these objects would redraw
    // nothing. Each method below therefore assigns a new object or list.
    makeAutoObservable(
      this,
      {
        rootStore: false,
        makeReport: observableRef,
        issueSelected: observableRef,
        issueBox: observableRef,
        chat: observableRef,
      },
      { autoBind: true },
    );
    // Has to follow the call above, which binds forget to this store; before it, the bare method
    // would lose its object.
    onMemberChange(rootStore, this.forget);
  }

  /**
   * True while any of the three is empty: a kind and a title without details still block sending.
   */
  get disableSendReport(): boolean {
    const { issue, title, detail } = this.makeReport;
    return !(issue && title && detail);
  }

  /**
   * Lays the change over the draft: writing only a title keeps the kind and the details.
   */
  write(change: Partial<ProblemReport>): void {
    this.makeReport = { ...this.makeReport, ...change };
  }
  showKinds(isShown: boolean): void {
    this.visibleModal = isShown;
  }
  clearMakeReport(): void {
    this.makeReport = blankReport;
  }
  sendReport(): void {
    const { AlertStore } = this.rootStore;
    const text = t('alert.change.password.button.finish');
    AlertStore.show({
      header: t('alert.send.report.success.header'),
      title: t('alert.send.report.success.title'),
      actions: [{ text, fontColor: ColorManager.neutral2, onPress: AlertStore.close }],
    });
    // The draft is read before it is cleared below. Only its kind and title go into the box; after
    // entries 1 and 2 the new one gets id 3.
    const { issue, title } = this.makeReport;
    this.issueBox = [...this.issueBox, { ...nextIn(this.issueBox), issue, title }];
    this.clearMakeReport();
  }

  getIssueBox(): void {
    this.issueBox = issueBox;
  }
  clearIssueBox(): void {
    this.issueBox = [];
  }

  getChat(): void {
    this.chat = dataChat;
  }
  sendMessage(): void {
    // The text has to be copied before the field is emptied. In an empty chat the message gets id
    // 1.
    this.chat = [...this.chat, { ...nextIn(this.chat), user: OWN_USER, message: this.inputChat, img: '' }];
    this.inputChat = '';
  }

  /**
   * Drops everything that belongs to one member, including a half-written report and message, so
   * that the next member doesn't see it.
   */
  private forget(): void {
    this.clearMakeReport();
    this.clearIssueBox();
    this.issueSelected = blankReport;
    this.chat = [];
    this.inputChat = '';
  }
}

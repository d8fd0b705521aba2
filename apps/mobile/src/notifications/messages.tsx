/*
 * Turns a notification into what its card shows: a glyph, a title, perhaps a description, and
 * perhaps a step to take once it is read. A table holds one writer for each type that has a
 * message, and the writer fills its sentence from the metadata. Callers first filter with
 * `hasMessage`, then call `messageOf`, which relies on that check. The sentences are made of
 * strings and `Text` pieces, so they have to be drawn inside a `Text`.
 */
import type { LucideIcon } from 'lucide-react-native';
import CalendarCheck from 'lucide-react-native/icons/calendar-check';
import CalendarClock from 'lucide-react-native/icons/calendar-clock';
import CalendarX from 'lucide-react-native/icons/calendar-x';
import CircleCheck from 'lucide-react-native/icons/circle-check';
import FilePen from 'lucide-react-native/icons/file-pen';
import MailCheck from 'lucide-react-native/icons/mail-check';
import { Fragment, type ReactNode } from 'react';
import { formatTime } from '../kit/dates.ts';
import { Text } from '../kit/text.tsx';
import { openPortalPage } from '../portal/open-portal-page.ts';
import type { Notification } from './use-notifications.ts';

export interface Message {
  notificationIcon: LucideIcon;
  title: ReactNode;
  description?: ReactNode;
  /**
   * Runs after the notification has been marked as read, and only if its screen is still in front.
   * Without it a press does nothing but mark.
   */
  onNotificationRead?(): void;
}

/**
 * A template tag that keeps its values as elements, where a plain template would turn them into
 * "[object Object]". There is always one more word part than there are values: for "at ", a bold
 * time and "", `values[1]` is undefined and draws nothing. The parts never change places, so the
 * index serves as key.
 */
const say = (words: TemplateStringsArray, ...values: ReactNode[]) =>
  words.map((word, index) => (
    <Fragment key={index}>
      {word}
      {values[index]}
    </Fragment>
  ));
/**
 * Makes a function that wraps a text in the given classes. Inside another `Text` the piece gets
 * these classes alone, and inherits the size and colour of its sentence.
 */
const styled = (className: string) => (text: string) => <Text className={className}>{text}</Text>;
const [bold, medium] = [styled('font-bold'), styled('font-medium')];

/**
 * `say` calls can be nested: the time brings its own " at ", so that a null time drops both and
 * the sentence ends after the application ID.
 */
const decidedAppeal = (decision: string, service: string, appeal: string, time: string | null) =>
  say`An appeal has been ${bold(decision)} for ${bold(service)} service with ${bold(`${appeal} application ID`)}${
    time && say` at ${bold(formatTime(time))}`
  }`;

/** Types without a message are not for citizens. */
const messages: { [Each in Notification as Each['type']]?: (metadata: Each['metadata']) => Message } = {
  // The mapped type gives each writer the metadata of its own type, so a misspelt key or field
  // fails the type check.
  APPLICATION_PUBLISHED: ({ serviceName, applicationId }) => ({
    notificationIcon: CircleCheck,
    title: say`Your application for ${bold(serviceName)} has been published successfully.`,
    description: say`Your application number is ${bold(applicationId)}`,
  }),
  // The text names the application, but the page is found by the form's ID.
  CLARIFICATION_REQUESTED: ({ serviceName, applicationId, formId }) => ({
    notificationIcon: FilePen,
    title: say`Your application for ${bold(serviceName)} with application number ${bold(applicationId)} requires clarification.`,
    onNotificationRead: () => openPortalPage(`form/clarification/${formId}`),
  }),
  COMPLAINT_APPROVED: ({ complaintId }) => ({
    notificationIcon: MailCheck,
    title: say`A complaint has been approved with ID ${bold(complaintId)}`,
  }),
  // `time` goes through `formatTime`, so the hearing reads in the time zone of the phone.
  HEARING_SCHEDULED: ({ officerName, time, hearingId }) => ({
    notificationIcon: CalendarClock,
    title: say`A hearing is scheduled with ${medium(officerName)} on ${medium(formatTime(time))}`,
    onNotificationRead: () => openPortalPage(`hearing/${hearingId}`),
  }),
  HEARING_RESCHEDULE_REQUEST_RAISED: ({ officerName, time, hearingId }) => ({
    notificationIcon: CalendarClock,
    title: say`We have raised a request to the ${medium(officerName)} to reschedule the hearing to ${medium(formatTime(time))}`,
    onNotificationRead: () => openPortalPage(`hearing/${hearingId}`),
  }),
  // `styled` is called on the spot for a look that only this sentence needs.
  HEARING_RESCHEDULE_REQUEST_APPROVED: ({ officerName, time, hearingId }) => ({
    notificationIcon: CalendarCheck,
    title: say`${medium(officerName)} has ${styled('font-medium text-success')('approved')} your request to reschedule the hearing to ${medium(formatTime(time))}`,
    onNotificationRead: () => openPortalPage(`hearing/${hearingId}`),
  }),
  // The time that was asked for is struck through, since the hearing keeps its old one.
  HEARING_RESCHEDULE_REQUEST_REJECTED: ({ officerName, time, hearingId }) => ({
    notificationIcon: CalendarX,
    title: say`${medium(officerName)} has ${styled('font-medium text-destructive')('rejected')} your request reschedule the hearing to ${styled('font-medium line-through')(formatTime(time))}. The hearing date is not changed.`,
    onNotificationRead: () => openPortalPage(`hearing/${hearingId}`),
  }),
  APPEAL_RAISED: ({ serviceName, applicationId }) => ({
    notificationIcon: MailCheck,
    title: say`An appeal has been raised for ${bold(serviceName)} service with ${bold(`${applicationId} application ID`)}`,
  }),
  // The appeal has its own application ID, and that is the one shown. The time may be null, which
  // `decidedAppeal` allows for.
  APPEAL_APPROVED: ({ serviceName, appealApplicationId, appealApprovedAt }) => ({
    notificationIcon: CircleCheck,
    title: decidedAppeal('approved', serviceName, appealApplicationId, appealApprovedAt),
  }),
  APPEAL_REJECTED: ({ serviceName, appealApplicationId, appealRejectedAt }) => ({
    notificationIcon: CalendarX,
    title: decidedAppeal('rejected', serviceName, appealApplicationId, appealRejectedAt),
  }),
  // The line breaks inside the template are part of the text and put each number on its own line.
  // Indenting those lines would show on the card.
  APPLICATION_APPROVED: ({ serviceName, applicationId, registrationNumber }) => ({
    notificationIcon: CircleCheck,
    title: say`Congratulations! 🎉 Your application for ${bold(serviceName)} has been successfully approved.`,
    description: say`You can now view your application details using the following information:
Application Number: ${bold(applicationId)}
Registration Number: ${bold(registrationNumber)}`,
  }),
  APPLICATION_REJECTED: ({ serviceName, applicationId }) => ({
    notificationIcon: CalendarX,
    title: say`We're sorry to inform you that your application for ${bold(serviceName)} has been ${bold('rejected')}.`,
    description: say`Your application number is ${bold(applicationId)}.`,
  }),
  APPEAL_CLARIFICATION: ({ serviceName, applicationId, formId }) => ({
    notificationIcon: FilePen,
    title: say`Your appeal application for ${bold(serviceName)} with application number ${bold(applicationId)} requires clarification.`,
    onNotificationRead: () => openPortalPage(`form/clarification/${formId}`),
  }),
  APPLICATION_ISSUE_NOTICE: ({ applicationId }) => ({
    notificationIcon: MailCheck,
    title: say`We would like to inform you that a notice has been issued due to your failure to take action on the application ${bold(applicationId)} within the specified timeline. Please address this matter promptly to avoid further escalation.`,
  }),
};

/**
 * Guards `messageOf`: a type without an entry has no writer to call, and the writers take their
 * metadata apart at once, which throws on null.
 */
export const hasMessage = ({ type, metadata }: Notification) => type in messages && Boolean(metadata);

export function messageOf({ type, metadata }: Notification) {
  // TypeScript can't tell that `type` and `metadata` still belong together once they are taken
  // apart, so the cast says so. It also hides that the entry may be undefined, and calling that
  // would throw.
  const write = messages[type] as (about: typeof metadata) => Message;
  return write(metadata);
}

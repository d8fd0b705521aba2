/*
 * Shows a status as a coloured label, with its words from formatEnum and its colours from a table.
 */
import { cn } from '../kit/cn.ts';
import { Text } from '../kit/text.tsx';
import { formatEnum } from './format-enum.ts';
import type { Application } from './use-forms.ts';

const done = 'bg-success/10 text-success';
const refused = 'bg-destructive/10 text-destructive';
const waiting = 'bg-orange-600/10 text-orange-600';
const asked = 'bg-warning/40 text-yellow-700';

/**
 * The Record type makes the compiler demand a look for a status that is added to the schema.
 * Statuses alike in meaning share one: PENDING and APPEAL_PENDING are both waiting.
 */
const looks: Record<Application['status'], string> = {
  DRAFT: 'border border-border bg-muted text-muted-foreground',
  PENDING: waiting,
  CLARIFICATION: asked,
  COMPLETED: done,
  REJECTED: refused,
  UPDATION: 'border border-indigo-500 bg-indigo-50 text-indigo-500',
  UPDATED: done,
  APPEAL_PENDING: waiting,
  APPEAL_CLARIFICATION: asked,
  APPEAL_REJECTED: refused,
  AUTO_APPEAL: 'bg-amber-400/50 text-amber-700',
};

export const FormStatus = ({ status }: Pick<Application, 'status'>) => (
  <Text className={cn('rounded-md px-2 py-0.5 font-medium text-xs uppercase', looks[status])}>
    {formatEnum(status)}
  </Text>
);

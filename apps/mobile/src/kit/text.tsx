/*
 * Gives texts the app's font, size and colour, which an enclosing control can change through a
 * context and a text's own classes override.
 */
import { createContext, useContext } from 'react';
import { Text as NativeText, type TextProps } from 'react-native';
import { cn } from './cn.ts';

/** Classes that an enclosing control gives to the texts inside it. */
export const TextClassContext = createContext<string | undefined>(undefined);

const InsideText = createContext(false);

export function Text({ className, ...props }: TextProps) {
  const contextClass = useContext(TextClassContext);
  const isInsideText = useContext(InsideText);
  // The base classes would undo the size and colour that a nested text inherits.
  if (isInsideText) return <NativeText className={className} {...props} />;
  return (
    <InsideText value={true}>
      <NativeText className={cn('font-sans text-base text-foreground', contextClass, className)} {...props} />
    </InsideText>
  );
}

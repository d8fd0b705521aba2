/*
 * Draws a pressable box with an optional glyph, label and extra content. Variant and size pick
 * classes from two tables; the box classes go to the `Pressable`, the text classes through
 * `TextClassContext` to the texts inside. The content is a function of the pressed state, so text
 * and glyph change colour together under the finger.
 */
import { type ComponentProps, cloneElement, type ReactElement, type ReactNode } from 'react';
import { Pressable } from 'react-native';
import { cn } from './cn.ts';
import { type GlyphProps, Spinner } from './icon.tsx';
import { Text, TextClassContext } from './text.tsx';

interface Look {
  box: string;
  text: string;
  /**
   * Added after `text` while the finger is down, so it wins where both set the same property.
   */
  pressedText?: string;
}

const variants = {
  default: { box: 'bg-primary active:opacity-90', text: 'text-primary-foreground' },
  destructive: { box: 'bg-destructive active:opacity-90', text: 'text-destructive-foreground' },
  outline: {
    box: 'border border-input bg-background active:bg-accent',
    text: 'text-foreground',
    pressedText: 'text-accent-foreground',
  },
  secondary: { box: 'bg-secondary active:opacity-80', text: 'text-secondary-foreground' },
  ghost: { box: 'active:bg-accent', text: 'text-foreground', pressedText: 'text-accent-foreground' },
  link: { box: '', text: 'text-primary', pressedText: 'underline' },
} satisfies Record<string, Look>;

/** Heights are least heights, for people who read with large letters. `reach` widens a small box to 44 points. */
const sizes = {
  default: { box: 'min-h-12 px-5 py-3', text: '', reach: 0 },
  sm: { box: 'min-h-9 px-3', text: '', reach: 4 },
  lg: { box: 'min-h-14 px-8', text: 'text-lg', reach: 0 },
  icon: { box: 'size-10', text: '', reach: 2 },
};

/**
 * `children` is left out because the button builds its own from the label, the icon and
 * `extraContent`.
 */
interface ButtonProps extends Omit<ComponentProps<typeof Pressable>, 'children'> {
  variant?: keyof typeof variants;
  size?: keyof typeof sizes;
  label?: string;
  icon?: ReactElement<GlyphProps>;
  iconPosition?: 'left' | 'right';
  /** Shows a spinner in place of the left glyph; a press still counts unless `disabled` is set. */
  loading?: boolean;
  extraContent?: ReactNode;
}

/**
 * `props` is spread last, so a caller can replace the role or the `hitSlop`, while `className` is
 * merged. `hitSlop` counts on each side: for `sm`, 36 points of height plus 4 above and 4 below
 * make 44.
 */
export function Button({
  className,
  variant = 'default',
  size = 'default',
  label,
  icon,
  iconPosition = 'left',
  loading,
  extraContent,
  ...props
}: ButtonProps) {
  // Widened to `Look`, since not every variant has a `pressedText` to read.
  const look: Look = variants[variant];
  return (
    <Pressable
      role="button"
      hitSlop={sizes[size].reach}
      className={cn(
        'max-w-full flex-row items-center justify-center gap-2 rounded-md',
        props.disabled && 'opacity-50',
        look.box,
        sizes[size].box,
        className,
      )}
      {...props}
    >
      {({ pressed }) => {
        // The size comes last, so that the `text-lg` of `lg` displaces `text-base`.
        const textClass = cn('font-medium text-base', look.text, pressed && look.pressedText, sizes[size].text);
        const glyphClass = cn(textClass, label ? 'size-5' : 'size-6');
        // The button's classes follow the icon's own, and win over them in colour and size.
        const glyph = icon && cloneElement(icon, { className: cn(icon.props.className, glyphClass) });
        return (
          <TextClassContext value={textClass}>
            {loading ? <Spinner className={glyphClass} /> : iconPosition === 'left' && glyph}
            {label && <Text className="shrink">{label}</Text>}
            {iconPosition === 'right' && glyph}
            {extraContent}
          </TextClassContext>
        );
      }}
    </Pressable>
  );
}

import { Fragment, type ReactElement } from 'react';
import { FlatList, View } from 'react-native';
import { range } from './range.ts';

interface CardListProps<Item> {
  /** A list that can't be had shows nothing, one that can't be refreshed what it was. */
  query: { status: 'pending' | 'success' | 'error'; data?: { body: Item[] } };
  renderCard(item: Item): ReactElement;
  placeholder?: ReactElement;
  emptyMessage?: ReactElement;
  /** Shows so many at most, for a screen that scrolls as a whole. Without it the list scrolls by itself. */
  max?: number;
}

const Gap = () => <View className="h-3" />;

export function CardList<Item extends { id: string }>({
  query: { status, data },
  renderCard,
  placeholder,
  emptyMessage,
  max,
}: CardListProps<Item>) {
  if (!data) {
    if (status === 'error') return null;
    return (
      <View className="gap-3">
        {range(5).map((index) => (
          <Fragment key={index}>{placeholder}</Fragment>
        ))}
      </View>
    );
  }
  const items = data.body.slice(0, max);
  if (items.length === 0) return emptyMessage;
  if (max !== undefined) {
    return (
      <View className="gap-3">
        {items.map((item) => (
          <Fragment key={item.id}>{renderCard(item)}</Fragment>
        ))}
      </View>
    );
  }
  return (
    <FlatList
      data={items}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => renderCard(item)}
      ItemSeparatorComponent={Gap}
      contentContainerClassName="pb-6"
    />
  );
}

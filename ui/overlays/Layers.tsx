import { createContext, type ReactNode, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Beneath } from './Beneath';

/** Draws a layer's content; null takes the layer away. */
export const LayerContext = createContext<(id: string, content: ReactNode) => void>(() => {});

/** Draws the app and, over it, every `Layer`. The newest lies in front. */
export function Layers({ children }: { children: ReactNode }) {
  const [layers, setLayers] = useState<ReadonlyMap<string, ReactNode>>(new Map());

  const draw = (id: string, content: ReactNode) =>
    setLayers((drawn) => {
      const next = new Map(drawn);
      if (content === null) next.delete(id);
      else next.set(id, content);
      return next;
    });

  return (
    <LayerContext value={draw}>
      <Beneath covered={layers.size > 0} style={styles.app}>
        {children}
      </Beneath>
      {[...layers].map(([id, content], index) => (
        <Beneath key={id} covered={index < layers.size - 1} style={StyleSheet.absoluteFill}>
          {content}
        </Beneath>
      ))}
    </LayerContext>
  );
}

const styles = StyleSheet.create({ app: { flex: 1 } });

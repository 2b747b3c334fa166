import { memo, useEffect, useMemo, useState } from "react";
import { View } from "react-native";
import { videoSites } from "@/data/settings";
import { HtmlView } from "@/platform/html";
import { PlayerFrame } from "@/platform/playerFrame";
import { useRoomAcross } from "@/widgets/DeviceDimensions";
import { descriptionParts } from "./descriptionParts";

type Props = {
  html: string;
  /** Runs once all of it has its height. It must stay the same function. */
  onReady?: () => void;
};

/**
 * What a publisher writes about a book or an event: HTML from outside, as wide as the screen and as
 * high as it is. The players of known video sites are shown outside that HTML, since browsers run
 * no script inside it. It isn't drawn again with what stands around it: phones would load it anew.
 */
export const Description = memo(function Description({ html, onReady }: Props) {
  const parts = useMemo(() => descriptionParts(html, videoSites), [html]);
  const [measured, setMeasured] = useState(0);
  const width = useRoomAcross();
  const isReady = measured >= parts.filter(({ kind }) => kind === "text").length;

  useEffect(() => {
    if (isReady) onReady?.();
  }, [isReady, onReady]);

  return (
    <View>
      {parts.map(({ kind, content }, index) =>
        kind === "video" ? (
          <PlayerFrame
            key={index}
            address={content}
            style={{ width, height: playerHeight(width) }}
          />
        ) : (
          <HtmlView
            key={index}
            html={content}
            css={look}
            onReady={() => setMeasured((count) => count + 1)}
          />
        ),
      )}
    </View>
  );
});

/** Players come 560 wide and 315 high. */
const playerHeight = (width: number) => (315 * width) / 560;

const look = `
body { padding: 0 5%; color: #1A1A1A; line-height: 1.6; }
iframe { width: 100%; height: 56.25vw; }
`;

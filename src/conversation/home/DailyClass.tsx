import figure from "@/assets/screen/Word/conversation_figure.png";
import type { DailyConversation } from "@/data/client/conversation";
import { DailyCard, DailyLine, dailyTexts } from "@/shared/daily/DailyCard";
import { Text } from "@/widgets/Text";

/** The sentence of the day. */
export const DailyClass = ({ data }: { data?: DailyConversation }) =>
  data && (
    <DailyCard figure={figure} floatImageStyle={{ top: -36, right: 5 }}>
      <DailyLine sound={data.audio_url} name={data.conversation}>
        <Text style={dailyTexts.sentence}>{data.conversation}</Text>
        {data.conversation_ch ? (
          <Text style={dailyTexts.note}>{data.conversation_ch}</Text>
        ) : null}
      </DailyLine>
    </DailyCard>
  );

import { useRef, useState } from "react";
import { MultiSelectRender, PopUp, type PopUpHandle, SelectBox, SimpleSelectRender } from "@/ui";
import { Example, longTitle, useReports } from "../Example";

const rooms = ["Kitchen", "Bathroom", "Hall", "Cellar", longTitle].map((item, id) => ({ item, id }));
const namesById = Object.fromEntries(rooms.map(({ item, id }) => [id, { name: item }]));

export function SelectExamples() {
  const popUp = useRef<PopUpHandle>(null);
  const { report, view } = useReports("select-report");
  const [list, setList] = useState("one");
  const [one, setOne] = useState<number>();
  const [several, setSeveral] = useState<number[]>([]);

  const open = (type: string, title: string) => {
    setList(type);
    popUp.current?.popupTitle(title);
    popUp.current?.open();
  };
  const close = () => popUp.current?.close();

  return (
    <Example title="Fields that open a select box">
      <SimpleSelectRender
        type="one"
        title="Probe"
        placeHolder="Choose a probe"
        selection={rooms.find(({ id }) => id === one) ?? {}}
        addMore={open}
      />
      <MultiSelectRender
        type="several"
        title="Heaters"
        options={namesById}
        selection={several}
        addMore={open}
      />
      <PopUp ref={popUp} minHeight={400} flexed>
        {list === "one" ? (
          <SelectBox
            options={rooms}
            singleSelectionCallback={(...args) => {
              report(...args);
              setOne(args[0]);
              close();
            }}
          />
        ) : (
          <SelectBox
            isMulti
            options={rooms}
            selectedValues={several}
            cancel={{ label: "Cancel", callback: close }}
            validate={{
              label: "Validate",
              type: "heaters",
              callback: (ids, type) => {
                report(ids, type);
                setSeveral(ids);
                close();
              },
            }}
          />
        )}
      </PopUp>
      {view}
    </Example>
  );
}

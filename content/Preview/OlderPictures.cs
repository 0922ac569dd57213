using Vantoria.Content.World;
using Vantoria.Game.Ui.Lists;

namespace Vantoria.Content.Preview;

/// <summary>A room of the older map, with a picture after each step.</summary>
internal static class OlderPictures
{
    const int Columns = 2;

    /// <param name="args">
    /// The room; then steps: a number for the entry at that index of its list, "back", "wait", or the name of a button or of the method that it
    /// calls. "upright" selects the aspect, and "poor" a new player.
    /// </param>
    public static int Run(string outFolder, string[] args)
    {
        var (isUpright, isPoor) = (args.Contains("upright"), args.Contains("poor"));
        var (width, height) = isUpright ? (540, 960) : (960, 540);
        string[] steps = [.. args[1..].Where(arg => arg is not ("upright" or "poor"))];
        using var ground = new BattleGround(outFolder, 1, window: true, isUpright: isUpright);
        QorSceneManager.Instance.ScenePrefab = Bundle.OpenFile(Path.Combine(outFolder, "program", "BuiltIn.bundle"))
            .Load<Template>(nameof(OlderScreens))!.Get<OlderScreens>()!.ScenePrefab;
        var room = args[0] switch
        {
            "loft" => LoftPictures.Open<RoomScreen>(ground, SCENE.EQUIP, isPoor),
            "ranks" => LoftPictures.Open<RoomScreen>(ground, SCENE.RANKING, isPoor, () => RankingPictures.Arrange(isPoor ? 0 : 40)),
            "shop" => LoftPictures.Open<RoomScreen>(ground, SCENE.ITEMSELL, isPoor, Arrange),
            "upgrades" => LoftPictures.Open<RoomScreen>(ground, SCENE.ITEM_UPGRADE, isPoor, Arrange),
            "book" => LoftPictures.Open<RoomScreen>(ground, SCENE.OTHER, isPoor, TellStories),
            "bells" => OpenBells(ground, isPoor),
            var name => throw new FormatException($"There is no older room {name}."),
        };
        var eye = new SceneObject("Eye").With<Eye>();
        var strip = new Strip(Columns, (steps.Length + Columns) / Columns, width, height);
        Look();
        foreach (var step in steps)
        {
            Take(room, step);
            Look();
        }
        strip.Save(Path.Combine(outFolder, "look", isUpright ? "older upright.png" : "older.png"));
        return 0;

        void Look()
        {
            for (var i = 0; i < 80; i++)
                BlowPictures.StepUnseen();
            eye.IsOpen = true;
            Host.StepFrame();
            eye.IsOpen = false;
            strip.Add(eye.Seen!, new(width / 2f, height / 2f), -1);
        }
    }

    /// <summary>Uses no server; the bells have only their featured items.</summary>
    static RoomScreen OpenBells(BattleGround ground, bool isPoor)
    {
        QorSceneManager.Instance.ScenePrefab[(int)SCENE.SLOT]!.Get<QorSlotScene>()!.noNetwork = true;
        return LoftPictures.Open<RoomScreen>(ground, SCENE.SLOT, isPoor, () =>
        {
            var user = QorUserStatusManager.Instance;
            (user.FriendPoint, user.ChargedTicketNum) = isPoor ? (5, 0) : (120, 64);
            QorDynamicStatusManager.Instance.SlotData.SlotInfos = [.. Draws.All.Where(draw => draw.Month == 0 || draw.Month == 1).Select((draw, i) =>
            {
                var bell = new QorSlotInfo
                {
                    slotType = (int)draw.Type, slotId = draw.SlotId, slotPictId = draw.Number, useTicketCount = draw.Tickets,
                    LimitTime = draw.Month * 500_000,
                    DisplayLimitTime = draw.Month, nowCampaignFlag = i == 1, FirstPayonlyFlag = draw.BoughtRings, FirstFreeFlag = draw.FreeRings,
                };
                draw.Items.OrderBy(item => item.Weight).Take(10).Select(item => item.Item).ToArray().CopyTo(bell.FeaturedProductItemID, 0);
                bell.SetTextID();
                return bell;
            })];
        });
    }

    /// <summary>Sets data that usually comes with the login; every second item is mastered.</summary>
    static void Arrange()
    {
        QorDynamicStatusManager.Instance.SetCharacterIDList();
        foreach (var owned in QorUserStatusManager.Instance.InventoryInfoDict.Values)
            owned.itemMaster = owned.itemId % 2;
    }

    /// <summary>Marks the stories of the first stages as seen.</summary>
    static void TellStories()
    {
        Arrange();
        QorUserStatusManager.Instance.StageDataList = [];
        for (var stage = 101; stage < 108; stage++)
            QorUserStatusManager.Instance.StageDataList[$"{stage}"] = new() { StageID = stage, Clear = 1 };
    }

    static void Take(RoomScreen room, string step)
    {
        if (int.TryParse(step, out var place))
            Objects.All<IconGrid>().FirstOrDefault(grid => grid.Shown.Count > 0)?.Tapped!(place);
        else if (step == "back")
            // A hall is covered by the room behind its door.
            (Objects.All<RoomScreen>().LastOrDefault(other => other.Hall == room) ?? room).TapBack();
        else if (step != "wait"
            && Objects.All<ButtonMessage>().LastOrDefault(button => button.FunctionName == step || button.Object.Name == step) is { } button)
            button.Object.Send("OnClick");
        else if (step != "wait")
            Console.WriteLine($"There is no button {step}");
    }
}

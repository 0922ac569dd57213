using System.Collections;

namespace Vantoria.Game.Screens.StagePopups;

// Which buttons the player has already earned, and where they stand.
public partial class QorMenuPanelController
{
    const float ButtonZPos = -20;

    /// <summary>The heights of the three rows, and the way from a button to the next; in landscape and in portrait.</summary>
    static readonly float[][] buttonYPos = [[50, -70, -190], [-10, -145, -280]];
    static readonly float[] intervalXPos = [210, 175];

    /// <summary>Of the paper; four buttons stand closer together.</summary>
    static readonly float[] rowWidth = [650, 560];

    static readonly Vector3[] NewItemLineButtonPos = [new(-135, 13, -20), new(135, 13, -20), new(-135, -155, -20), new(135, -155, -20)];

    /// <summary>The buttons of a group: one panel and one collider for each.</summary>
    public Panel[] MainPanel = [], SubPanel = [], OtherPanel = [], ItemPanel = [], FriendPanel = [];
    public BoxCollider[] MainCollider = [], SubCollider = [], OtherCollider = [], ItemCollider = [], FriendCollider = [];

    /// <summary>Animations of the buttons' entrance.</summary>
    public ScaleTween[] TopButtonScale = [], ItemButtonScale = [], FriendButtonScale = [];

    bool[] ItemStateList = [], FriendStateList = [];

    static bool IsEarned(MENU_TYPE type, int button) => (type, button) switch
    {
        (MENU_TYPE.MAIN, 1) => User.GetLevel() >= Run.DrawNPCUpGradeLevel,
        (MENU_TYPE.SUB, 2) => User.GetClearAchievementList(QorStageSelectTutorialManager.SearchOpenAchievementID),
        (MENU_TYPE.ITEM, 0) => User.GetTutorialsList(TutorialsType2.ItemMixed),
        (MENU_TYPE.ITEM, 3) => Run.OpenPointExchangeSystem,
        _ => true,
    };

    bool[] Earned(MENU_TYPE type, Panel[] buttons) => [.. buttons.Select((button, i) => IsEarned(type, i) && LeadsAnywhere(button.Name))];

    /// <summary>A group opens while there is something in it.</summary>
    bool LeadsAnywhere(string name) => name switch
    {
        "Item" => ItemStateList.Contains(true),
        "Friend" => FriendStateList.Contains(true),
        "Casino" => sManager.CasinoStageIDList.Count > 0 && QorStageSelectMenuController.CanOpen(name),
        "RecipeList" => sManager.RecipeListPrefab != null,
        _ => QorStageSelectMenuController.CanOpen(name),
    };

    void TopButtonDraw()
    {
        ItemStateList = Earned(MENU_TYPE.ITEM, ItemPanel);
        FriendStateList = Earned(MENU_TYPE.FRIEND, FriendPanel);
        var free = buttonYPos[0].Length;
        free = ShowRow(MENU_TYPE.OTHER, OtherPanel, OtherCollider, free);
        free = ShowRow(MENU_TYPE.SUB, SubPanel, SubCollider, free);
        free = ShowRow(MENU_TYPE.MAIN, MainPanel, MainCollider, free);
        ShowCompanions(free);
        SetShown(ItemPanel, ItemCollider, false);
        SetShown(FriendPanel, FriendCollider, false);
        UpdateItemButtonPos();
    }

    /// <summary>Closes gaps: missing buttons and empty rows take no place, and rows begin at the lowest free one.</summary>
    /// <returns>Number of free places above the row.</returns>
    int ShowRow(MENU_TYPE row, Panel[] panels, BoxCollider[] colliders, int free)
    {
        var (held, earned) = (IsUpright ? 1 : 0, Earned(row, panels));
        ShowButtons(panels, colliders, earned);
        var count = earned.Count(isEarned => isEarned);
        if (count == 0)
            return free;
        var step = Math.Min(intervalXPos[held], rowWidth[held] / count);
        var (x, y) = ((1 - count) / 2f * step, buttonYPos[held][free - 1]);
        for (var i = 0; i < panels.Length; i++)
        {
            if (!earned[i])
                continue;
            panels[i].Transform.LocalPosition = new(x, y, ButtonZPos);
            x += step;
        }
        return free - 1;
    }

    /// <summary>The party has the places that no row takes.</summary>
    void ShowCompanions(int free)
    {
        if (Companions.Alive() is not { } party)
            return;
        party.SetActive(free > 0);
        CompanionNames.Alive()?.SetActive(free > 1);
        if (free > 0)
            party.Transform.LocalPosition = new(0, buttonYPos[IsUpright ? 1 : 0].Take(free).Average(), 0);
    }

    static void ShowButtons(Panel[] panels, BoxCollider[] colliders, bool[] shown)
    {
        for (var i = 0; i < panels.Length; i++)
            panels[i].Enabled = colliders[i].Enabled = shown[i];
    }

    void UpdateItemButtonPos()
    {
        var places = ItemButtonPlaces(ItemStateList.Count(earned => earned), Run.OpenPointExchangeSystem);
        foreach (var (button, place) in places)
            if (button < ItemPanel.Length)
                ItemPanel[button].Transform.LocalPosition = place;
    }

    static (int Button, Vector3 Place)[] ItemButtonPlaces(int count, bool hasExchange)
    {
        Vector3 At(float x) => new(x, -69, ButtonZPos);
        var first = hasExchange ? 1 : 0;
        // The upright card is narrower.
        var side = IsUpright ? 180 : 230;
        return count switch
        {
            0 => [],
            1 => [(1, At(0))],
            2 => [(1, At(-160)), (2, At(160))],
            3 => [(first, At(-side)), (first + 1, At(0)), (first + 2, At(side))],
            _ => [.. NewItemLineButtonPos.Select((place, i) => (i, place))],
        };
    }

    public void ChangeMenuButtonDraw(MENU_TYPE _type)
    {
        if (_type == MENU_TYPE.ITEM)
            ShowPoints(true);
        secondClick.Expect();
        ChangeMenuButtonDraw(_type, false);
    }

    /// <param name="_resume">The menu was open before, so the buttons appear without an animation.</param>
    public void ChangeMenuButtonDraw(MENU_TYPE _type, bool _resume)
    {
        MenuType = _type;
        SetShown(ItemPanel, ItemCollider, false);
        SetShown(FriendPanel, FriendCollider, false);
        var isItems = _type == MENU_TYPE.ITEM;
        SetHelp(isItems ? ItemHelp : FriendHelp);
        SetState(MENU_STATE.SECOND);
        if (isItems)
            sManager.StartRoutine(ShowSecond(ItemPanel, ItemCollider, ItemStateList, ItemButtonScale, _resume));
        else
            sManager.StartRoutine(ShowSecond(FriendPanel, FriendCollider, FriendStateList, FriendButtonScale, _resume));
    }

    IEnumerator ShowSecond(Panel[] panels, BoxCollider[] colliders, bool[] earned, ScaleTween[] pops, bool isResume)
    {
        for (var i = 0; i < pops.Length && !isResume; i++)
            if (earned[i])
                pops[i].Restart();
        // The tapped button belongs to the first level: it goes after its own tap.
        yield return Wait.FrameEnd;
        SetShown(MainPanel, MainCollider, false);
        SetShown(SubPanel, SubCollider, false);
        SetShown(OtherPanel, OtherCollider, false);
        Companions.Alive()?.SetActive(false);
        ShowButtons(panels, colliders, earned);
    }

    void BackMenu()
    {
        ShowPoints(false);
        SetState(MENU_STATE.OPEN);
        foreach (var pop in TopButtonScale)
            pop.Restart();
        SetHelp(FirstHelp);
        sManager.StartRoutine(Draw());

        IEnumerator Draw()
        {
            yield return Wait.FrameEnd;
            TopButtonDraw();
        }
    }
}

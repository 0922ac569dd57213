using System.Collections;

namespace Vantoria.Game.Screens.StageSelect.Help;

/// <summary>Introduces the characters of the world, in tabs by family. A tap on one shows its skill at work.</summary>
public partial class QorCharacterHelp : RoomScreen
{
    static readonly Vector3 previewPlace = new(0, 35, -2000);

    /// <summary>By family; a family that the world lacks has no tab.</summary>
    public QorCharacterHelpTab?[] TabList = [];

    /// <summary>The overlay that shows a skill, in landscape and in portrait.</summary>
    public Template[] SkillPreViewPrefab = [];

    internal ViewMode currentViewMode;
    internal QorCharacterSkillPreView? CurrentSkillPreView;

    /// <summary>The preview shows the awakened form.</summary>
    internal bool JobTransState;

    /// <summary>The preview changes its form in the dark.</summary>
    internal bool NowFade;

    /// <summary>The entry whose skill was opened last, in whichever form it is shown.</summary>
    internal int Job { get; private set; }

    int BtnTextId;

    bool DrawCharacterHelp;

    /// <summary>The families, each a tab.</summary>
    public enum ViewMode
    {
        KAKUSEI = 0,
        NORMAL = 1,
        MUSUME = 2,
        COLLABO = 3,
        HERO = 4,
        PLAYER_NORMAL = 5,
        PLAYER_KAKUSEI = 6,
        PLAYER_SHINKAKUSEI = 7,
        DOUWA = 8,
    }

    /// <summary>0 in landscape, 1 in portrait.</summary>
    static int GUIType => QorSceneManager.IsUpright ? 1 : 0;

    internal override bool IsBusy => base.IsBusy || NowFade || CurrentSkillPreView != null;

    public override void ChangeScreenRotation(SCREEN_ACPECT acpect)
    {
        base.ChangeScreenRotation(acpect);
        TurnList();
        StopRoutine(nameof(TurnSkillPreView));
        StartRoutine(nameof(TurnSkillPreView));
    }

    public void Show() => SceneInit();

    protected override IEnumerator Prepare()
    {
        DrawCharacterHelp = true;
        var characters = Ask(QorNetWorkAPI.Instance.GetCharacterMoive);
        yield return characters;
        if (!characters.IsGranted)
        {
            Leave();
            yield break;
        }
        Transform.LocalPosition = Transform.LocalPosition with { X = 0, Y = 0 };
        CreateCharacterListData();
        CreatePlayerJobList();
        QorSceneManager.Instance.UICamera2.Alive()?.SetActive(true);
        yield return LoadPlayerIcons();
        TapTab(FirstTab());
        yield return Wait.PhysicsStep;
    }

    /// <summary>The player's finest trades, or the first family that the world has.</summary>
    int FirstTab() => TabList.ElementAtOrDefault((int)ViewMode.PLAYER_SHINKAKUSEI) != null
        ? (int)ViewMode.PLAYER_SHINKAKUSEI
        : Math.Max(Array.FindIndex(TabList, tab => tab != null), 0);

    public void TapTab(int id)
    {
        if (!Enum.IsDefined((ViewMode)id))
            return;
        currentViewMode = (ViewMode)id;
        for (var i = 0; i < TabList.Length; i++)
            TabList[i].Alive()?.SetEnable(i == id);
        ResetList();
    }

    /// <summary>The button is still seen beside a skill, and closes that first.</summary>
    public void TapBackButton()
    {
        if (CurrentSkillPreView.Alive() is { } preview)
            preview.TapPreViewStopButton();
        else
            TapBack();
    }

    /// <param name="btnTextId">The words on the button that leads to the draw of this character.</param>
    public void ShowSkillPreview(int job, int btnTextId)
    {
        if (CurrentSkillPreView != null || SceneMove)
            return;
        (Job, BtnTextId) = (job, btnTextId);
        if (Instantiate(SkillPreViewPrefab.ElementAtOrDefault(GUIType), Transform) is not { } made
            || made.Get<QorCharacterSkillPreView>() is not { } preview)
            return;
        made.At(previewPlace.X, previewPlace.Y, previewPlace.Z).Transform.LocalScale = Vector3.One;
        foreach (var anchor in made.GetAllBelow<Anchor>(inactive: true))
            anchor.UiCamera = QorSceneManager.Instance.UICamera;
        CurrentSkillPreView = preview;
        preview.SetSkill(job, this, btnTextId);
        switch (currentViewMode)
        {
            case ViewMode.PLAYER_NORMAL or ViewMode.PLAYER_KAKUSEI:
                preview.StartPreView(isPlayer: true, weapon: 0);
                break;
            case ViewMode.PLAYER_SHINKAKUSEI:
                preview.spWeaponItemID = ShinKakuseiWeaponDict.GetValueOrDefault(job);
                preview.StartPreView(isPlayer: true, preview.spWeaponItemID);
                break;
            default:
                preview.StartPreView(isPlayer: false, weapon: 0);
                break;
        }
    }

    /// <summary>The overlay is made for one way to hold the device.</summary>
    IEnumerator TurnSkillPreView()
    {
        while (CurrentSkillPreView != null && (NowFade || !QorCharacterSkillPreView.IsLoaded))
            yield return null;
        ReStartSkillPreView();
    }

    void ReStartSkillPreView()
    {
        if (CurrentSkillPreView.Alive() is not { } preview)
            return;
        preview.StopPreView();
        ShowSkillPreview(Job, BtnTextId);
    }

    protected override void CleanUp()
    {
        DrawCharacterHelp = false;
        RecycleItems();
        Preferences.Save();
        QorSceneManager.Instance.UICamera2.Alive()?.SetActive(false);
    }
}

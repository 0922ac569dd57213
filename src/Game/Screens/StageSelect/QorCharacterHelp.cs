using System.Collections;

namespace Vantoria.Game.Screens.StageSelect;

/// <summary>Introduces the characters of the world, in tabs by family. A tap on one shows its skill at work.</summary>
public partial class QorCharacterHelp : QorSceneBase
{
    static readonly Vector3 previewPlace = new(0, 35, -2000);

    /// <summary>By family; a family that the world lacks has no tab.</summary>
    public QorCharacterHelpTab?[] TabList = [];

    /// <summary>The overlay that shows a skill, in landscape and in portrait.</summary>
    public Template[] SkillPreViewPrefab = [];

    internal ViewMode currentViewMode;
    internal QorCharacterSkillPreView? CurrentSkillPreView;

    /// <summary>Of the last preview.</summary>
    internal int Job, BtnTextId;

    internal bool DrawCharacterHelp;

    /// <summary>The screen closes.</summary>
    internal bool isMoveScene;

    /// <summary>The preview shows the awakened form.</summary>
    internal bool JobTransState;

    /// <summary>The preview changes its form in the dark.</summary>
    internal bool NowFade;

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

    static QorFadeSingleton Fades => QorFadeSingleton.Instance;

    /// <summary>0 in landscape, 1 in portrait.</summary>
    static int GUIType => QorSceneManager.IsUpright ? 1 : 0;

    bool IsFree => DrawCharacterHelp && !isMoveScene && CurrentSkillPreView == null;

    public override void SceneInit() => Show();

    public override void SceneRelease() => QorSceneManager.Instance.FinSceneRelease();

    public override void ChangeScreenRotation(SCREEN_ACPECT acpect)
    {
        Object.SendDown(nameof(QorScreenRotationStretch.ChangeScreenRotationStretch));
        LayOutList();
        StopRoutine(nameof(TurnSkillPreView));
        StartRoutine(nameof(TurnSkillPreView));
    }

    public void Show()
    {
        DrawCharacterHelp = true;
        QorNetWorkAPI.Instance.GetCharacterMoive(eCode =>
        {
            if (eCode == ErrorCode.s_OK)
                Show2();
            else
                // The map lies in the dark and waits: without the list it comes back.
                StartRoutine(ChangeScene());
        });
    }

    public void SetDrawCharacterHelp() => DrawCharacterHelp = true;

    public bool GetDrawCharacterHelp() => DrawCharacterHelp;

    void Show2()
    {
        Transform.LocalPosition = Transform.LocalPosition with { X = 0, Y = 0 };
        CreateCharacterListData();
        CreatePlayerJobList();
        QorSceneManager.Instance.UICamera2.Alive()?.SetActive(true);
        QorInputManager.inputBackButtonEvent += TapBackKey;
        StartRoutine(Draw());
    }

    IEnumerator Draw()
    {
        DrawAddScene();
        yield return Wait.PhysicsStep;
        yield return LoadPlayerIcons();
        TapTab(FirstTab());
        yield return Wait.PhysicsStep;
        Fades.FadeIn(Run.FadeTime);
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

    public void TapBackButton()
    {
        if (IsFree)
            StartRoutine(ChangeScene());
    }

    public void TapBackKey()
    {
        if (!IsFree || NowFade)
            return;
        PlayBackSound();
        StartRoutine(ChangeScene());
    }

    /// <param name="btnTextId">The words on the button that leads to the draw of this character.</param>
    public void ShowSkillPreview(int job, int btnTextId)
    {
        if (CurrentSkillPreView != null || isMoveScene)
            return;
        (Job, BtnTextId) = (job, btnTextId);
        if (Instantiate(SkillPreViewPrefab.ElementAtOrDefault(GUIType), Transform) is not { } made || made.Get<QorCharacterSkillPreView>() is not { } preview)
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

    public void ReStartSkillPreView()
    {
        if (CurrentSkillPreView.Alive() is not { } preview)
            return;
        preview.StopPreView();
        ShowSkillPreview(Job, BtnTextId);
    }

    internal static void PlayBackSound() => QorSoundManager2.Instance.PlayAssetSe(ButtonSounds.No, 1, 1);

    /// <summary>Closes the screen; the map opens the one that was chosen meanwhile.</summary>
    internal IEnumerator ChangeScene()
    {
        isMoveScene = true;
        yield return Fades.WaitBlackOut(Run.FadeTime);
        Hide();
        QorSceneManager.Instance.RemoveScene();
    }

    void Hide()
    {
        DrawCharacterHelp = false;
        QorInputManager.inputBackButtonEvent -= TapBackKey;
        RecycleItems();
        Preferences.Save();
        QorSceneManager.Instance.UICamera2.Alive()?.SetActive(false);
    }

    protected override void DestructionStep() => QorInputManager.inputBackButtonEvent -= TapBackKey;
}

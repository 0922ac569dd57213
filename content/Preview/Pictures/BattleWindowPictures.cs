/*
 * Builds templates that show battle windows without a battle. Open makes a child for each builder
 * it is given and sets the window up to stand open at once; Result builds the whole result screen
 * together with the managers it is given here, and shows one of its two pages. All and Running are
 * separate lists because the windows in Running arrange themselves only while they run.
 */
using Vantoria.Content.Screens;

namespace Vantoria.Content.Preview.Pictures;

/// <summary>The windows of a battle, open and without a battle behind them.</summary>
internal static class BattleWindowPictures
{
    public static IEnumerable<Template> All() =>
    [
        Open("PauseButton", PauseWindows.Button),
        Open("BattlePause", PauseWindows.Missions, o => PauseWindows.Menu(o, upright: false), o => PauseWindows.Menu(o, upright: true)),
        Open("Lost", LossWindows.Over),
        Open("Continue", LossWindows.Continue),
        Open("Clear", ClearWindow.Build),
        Open("Score", ScoreWindows.Score),
        Open("DamageTrial", ScoreWindows.DamageTrial),
        Open("ScoreBonuses", o => ScoreWindows.Bonuses(o, upright: false), o => ScoreWindows.Bonuses(o, upright: true)),
        Open("ExtraBoss", OfferWindows.ExtraBoss),
    ];

    /// <summary>These lay themselves out while they run, with pages beside the screen: they are drawn when they are named.</summary>
    public static IEnumerable<Template> Running() =>
    [
        Open("PaidWave", OfferWindows.PaidWave),
        Author.Template("DropIncrease", o =>
        {
            // Switched off before the component is added; it is here to hold the references of the
            // page, not to be seen itself.
            var clear = o.Child("Clear").Off().With<QorBattleClearGUI>();
            DropIncreasePage.Add(o, clear);
            // Comes after Add, since the page must exist before it can be switched on.
            clear.dropIncreaseMain!.Object.SetActive(true);
        }),
        Result("Result", 0),
        Result("ResultTreasure", -1500),
    ];

    /// <param name="x">Place of the pages.</param>
    static Template Result(string name, float x) => Author.Template(name, o =>
    {
        o.With<QorDynamicStatusManager>();
        o.With<QorGenericFunction>();
        o.With<QorDataTableManager>(tables => tables.noAwakeLoading = true);
        o.With<QorCryptPlayerPrefs>(store => (store.cryptKey, store.fixedKey) = (new('a', 24), new('b', 24)));
        o.With<QorUserStatusManager>();
        o.With<ResultTrial>();
        var screen = o.Child("Screen", ResultScreen.Build);
        var pages = screen.Get<QorBattleResultScene>()!.contents!;
        // Moves the pages sideways and keeps their depth. With x = 0 child 0 stays and child 1 is
        // switched off; with x = -1500 it is the other way round.
        pages.At(x, 0, pages.Transform.LocalPosition.Z);
        // The other page is outside the screen.
        pages.Transform[x == 0 ? 1 : 0].Object.Off();
    });

    static Template Open(string name, params Action<SceneObject>[] windows) => Author.Template(name, o =>
    {
        o.With<QorDynamicStatusManager>();
        o.With<QorGenericFunction>();
        foreach (var build in windows)
        {
            // Names count up from the children present, Window0, Window1 and so on. A builder has
            // to leave a QorBattleGUIBase on its object, or the next statement fails.
            var window = o.Child("Window" + o.Transform.Count, build).Get<QorBattleGUIBase>()!;
            // Opens without an animation.
            (window.closeStart, window.myTweens) = (false, []);
            // Windows for both directions need no switch. For one made for V, activeV becomes true
            // and activeH false, so it shows only on an upright screen.
            if (window.targetScreenRotation != QorBattleGUIBase.ScreenRotation.All)
            {
                var isUpright = window.targetScreenRotation == QorBattleGUIBase.ScreenRotation.V;
                o.With<QorScreenRotationStretch>(s =>
                {
                    s.activeSwitch = true;
                    s.activeTarget = window.Object;
                    s.activeH = !isUpright;
                    s.activeV = isUpright;
                });
            }
            // This kind of window has a flag of its own, which is set here because no battle does
            // it.
            if (window is QorBattleExShipBonusGUI offer)
                offer.myActive = true;
        }
    });
}

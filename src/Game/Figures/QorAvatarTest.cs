/*
 * Shows debug buttons that start two routines side by side, one for a model and one for a player,
 * each changing between two sets of equipment. The other routines try destroying and parking in
 * the same way: Dressed creates the model and asks for its set, a wait follows, then the manager
 * takes it back. Routines with a loop read looptest only at the end of a round, so clearing it
 * lets the round finish.
 */
using System.Collections;

namespace Vantoria.Game.Figures;

/// <summary>For developers: dresses, parks and destroys models by buttons.</summary>
public class QorAvatarTest : Component
{
    /// <summary>
    /// Names under which the manager is asked for the models. They differ, so the two routines
    /// started together do not ask for the same one.
    /// </summary>
    const string Model = "testAvatar", Player = "testPlayer";

    public int maxFPS = 60;

    /// <summary>Tests begin anew when they are through.</summary>
    public bool looptest;

    /// <summary>A body with two sets of things.</summary>
    public string bodyAssetName = "";

    public string[] equipAssetNames = [], equipAssetNamesB = [];

    public string playerBodyAssetName = "";
    public string[] playerEquipAssetNames = [], playerEquipAssetNamesB = [];

    /// <summary>1 while a test runs.</summary>
    int testno;

    protected override void CreationStep() => testno = 0;

    protected override void DebugPanelStep()
    {
        if (testno == 0)
        {
            if (!DebugPanel.Button(10, 100, 150, 100, "Avatar Test"))
                return;
            // Set before the routines start and not set back when they end, so from the next step
            // on the panel offers the other two buttons.
            testno = 1;
            StartRoutine(nameof(testAvatar4));
            StartRoutine(nameof(testAvatarPlayer));
            return;
        }
        if (DebugPanel.Button(10, 100, 150, 100, "UnloadUnusedAssets()"))
            Assets.UnloadUnused();
        if (DebugPanel.Button(10, 230, 150, 100, "action!"))
            playerSkillAction();
    }

    /// <summary>
    /// Does nothing when the manager has no player model to give.
    /// </summary>
    void playerSkillAction() =>
        QorAvatarManager.Instance.GetAvatar(Player, true)?.SetSkillAnimation("dash_attack", WrapMode.Once, 0.1f, false);

    /// <summary>Dresses a model and destroys it.</summary>
    IEnumerator testAvatar()
    {
        var ava = Dressed();
        yield return Wait.Seconds(5);
        QorAvatarManager.Instance.DestroyAvatar(ava);
    }

    /// <summary>Parks a model and takes it out again.</summary>
    IEnumerator testAvatar2()
    {
        do
        {
            var ava = Dressed();
            yield return Wait.Seconds(2);
            QorAvatarManager.Instance.RecycleAvatar(ava);
            yield return Wait.Seconds(1);
        }
        while (looptest);
    }

    /// <summary>Destroys models that may still be loading.</summary>
    IEnumerator testAvatar3()
    {
        do
        {
            var ava = Dressed();
            // The random wait lets the destruction fall at a different stage of loading in each
            // round.
            yield return Wait.Seconds(Rand.Range(0.1f, 2f));
            QorAvatarManager.Instance.DestroyAvatar(ava);
            yield return Wait.Seconds(1);
        }
        while (looptest);
    }

    /// <summary>Changes the things on one body.</summary>
    IEnumerator testAvatar4()
    {
        do
        {
            var ava = Dressed();
            yield return Wait.Seconds(2);
            // The body's name stays the same, which is the case in which QorAvatarRequest.TakeBody
            // hands the body on instead of making a new one.
            ava.LoadAvatar(bodyAssetName, equipAssetNamesB);
            yield return Wait.Seconds(2);
        }
        while (looptest);
    }

    IEnumerator testAvatarPlayer()
    {
        do
        {
            // A round lasts 5 seconds here and 4 in testAvatar4, so with looptest on the two start
            // a round together about every 20 seconds.
            var ava = QorAvatarManager.Instance.CreateAvatar(Player, new(-1.4f, 0.7f, 0), Quaternion.Identity, true);
            ava.LoadAvatar(playerBodyAssetName, playerEquipAssetNames);
            yield return Wait.Seconds(2.5f);
            ava.LoadAvatar(playerBodyAssetName, playerEquipAssetNamesB);
            yield return Wait.Seconds(2.5f);
        }
        while (looptest);
    }

    /// <summary>
    /// Returns without waiting for the load; callers do their own waiting.
    /// </summary>
    QorAvatar Dressed()
    {
        var ava = QorAvatarManager.Instance.CreateAvatar(Model, true);
        ava.LoadAvatar(bodyAssetName, equipAssetNames);
        return ava;
    }
}

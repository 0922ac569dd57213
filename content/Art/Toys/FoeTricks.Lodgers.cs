/*
 * Sets up the enemies of two places through a table from prefab name to setup, and adds the second
 * skin that one of them needs. WhoKnow turns a craft into the jobs that can see the coat's hidden
 * sleeves or break the stove's shield. The coat is made in two steps that must agree: its entry
 * names the sleeves by renderer index 1, and HasOtherSleeves adds them as a skin of their own.
 */
using Vantoria.Content.Art.Creatures;
using Vantoria.Content.Skills;
using Vantoria.Content.World;
using Vantoria.Game.Battle.Families.AllNightInn;
using Vantoria.Game.Battle.Families.ToyGuard;

namespace Vantoria.Content.Art.Toys;

// Enemies of the All-Night Inn and of the Moth-Eaten Guard.
internal static partial class FoeTricks
{
    const string ManySleeves = "P_CoatWithTooManySleeves";

    static readonly Dictionary<string, Action<SceneObject, Action<QorEnemyBattleController2>>> lodgers = new()
    {
        ["P_Static"] = Is<QorVerozaBeatriceEnemyBattleController>(cat =>
        {
            cat.ps = [Sparks(cat.Object)];
            // Its first attack comes before the party's first shot.
            Opens(cat, FoeSkills.Names("P_Static").ElementAt(2));
        }),
        ["P_DoorDraught"] = Is<QorElsaEnemyBattleController>(gap =>
        {
            StepsBack(gap.backPositionOverLine);
            // StepsBack does not touch the jump within the same object, so its skill, time and
            // height are set here; both objects must exist already.
            var jump = gap.backPositionOverLine.safeJump;
            (jump.safeJumpSkillName, jump.safeJumpTime, jump.safeJumpHeight) = (Hop, .6f, 3);
            (gap.m_DefBlockPower, gap.blockedSkillName) = (Chance.Sure / Draughty, Hop);
        }),
        [ManySleeves] = Is<QorBetelgeuseEnemyBattleController>(coat =>
        {
            // The list is worked out when the coat is set up and does not follow later changes to
            // the units.
            coat.m_VisibleByJobs = WhoKnow(Craft.Sewing);
            (coat.m_InvisibleHandSkinnedMeshRendererIndexs, coat.m_IdleHandSkinnedMeshRendererIndexs) = ([1], [1]);
            (coat.m_FadeOutTimeDelayForIdleHand, coat.m_FadeOutTimeForIdleHand) = (.1f, .5f);
        }),
        ["P_StoveDoor"] = Is<QorUruDonaEnemyBattleController>(stove =>
        {
            stove.m_CanBreakShieldByJobs = WhoKnow(Craft.Stoking);
            // Turns to the player together with the stove.
            var front = stove.Object.Child("Front");
            front.With<ViewTurn>();
            // A child of the part that turns, so its place, .82 up and .62 forward, turns with it.
            // Hung on the stove itself, it would stay behind.
            var door = front.Child("Door").At(0, .82f, .62f);
            SkillScore.Model(door, "Stove door", .56f);
            door.SetActive(false);
            (stove.shieldObject, stove.shieldBrokenSkillName) = (door, Cracks);
            stove.Object.With<QorATFieldData>(iron => (iron.m_ShieldSkillName, iron.m_BreakShieldSkillName) = (Clink, Clink));
            // The door is there to be seen: no sign has to tell of it.
            stove.Object.With<QorBuffIconData>(signs => signs.buffSettingList = [new() { targetBuff = BuffType.ATField, isShowHpBar = false }]);
            // Closed from the start, as firmly as after its turns.
            stove.Object.With<QorBuffAttacher>(shut =>
            {
                // The same kind of buff as in the sign settings above: change one without the
                // other, and the sign is no longer hidden.
                shut.attachBuff = BuffType.ATField;
                shut.buffCount = 2;
                shut.buffPower = 1;
                shut.enableResume = true;
            });
        }),
    };

    /// <summary>
    /// If several crafts are passed at once, HasFlag asks for all of them, not for any. Without a
    /// match the list is empty, and units that share a job put it in more than once.
    /// </summary>
    public static List<Job> WhoKnow(Craft craft) => [.. Units.All.Where(unit => unit.Knows.HasFlag(craft)).Select(unit => (Job)unit.Job)];

    /// <summary>A skin of their own, so that they can be taken away.</summary>
    public static void HasOtherSleeves(SceneObject body, Modelling.Skeleton skeleton, Dictionary<string, SceneObject> nodes)
    {
        // Looks for the controller above the body, so the body must already hang below its enemy.
        // For other enemies nothing happens.
        if (body.GetAbove<QorBetelgeuseEnemyBattleController>() != null)
            ToyParts.AddSkin(body, Hush.OtherSleeves(skeleton), nodes, ToyParts.Felt()).SharedMesh!.Name = "sleeves";
    }

    static ParticleSystem Sparks(SceneObject cat)
    {
        return BattleEffects.Add(cat.Child("Fur").At(0, .8f), "Sparks", BattleEffects.Star, 0, .3f, .34f, p =>
        {
            p.Loop = true;
            // Unlike the snow of the frost lamp, the sparks do not start by themselves. They loop
            // once started, and the cat's controller holds them in ps.
            p.PlayAtStart = false;
            p.Rate = 16;
            p.Shape = EmitShape.Sphere;
            p.Radius = .7f;
            (p.StartSpeed, p.StartColor, p.ColorOverLife) = (MinMax.Between(.5f, 2), new(1, .94f, .45f), BattleEffects.Fades());
        }).Object.Get<ParticleSystem>()!;
    }
}

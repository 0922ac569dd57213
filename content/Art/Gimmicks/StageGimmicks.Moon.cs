/*
 * Sets up the lever, doors, lift, money box and cells, and then ties those of one wave together.
 * The table gives each unit what it needs alone; Join runs on the finished units of a wave,
 * because lever, beam and cell hold references to other units. Watch is apart from both: it hangs
 * checks below the root of a battle for the feats of its stage. Join finds units by their
 * controllers, not by their names, so a unit with another controller stays unconnected.
 */
using Vantoria.Content.Skills;
using Vantoria.Content.World;
using Vantoria.Game.Battle.Stage.Gimmicks;

namespace Vantoria.Content.Art.Gimmicks;

// Gimmicks of the Honeycomb Moon that belong together, and its watchman.
internal static partial class StageGimmicks
{
    /// <summary>A lever turns once in a kick, however often that strikes.</summary>
    const float LeverRests = 4;

    /// <summary>
    /// Used for the box's limit of blows and for the number of its balloons, which must change
    /// together, as must the texts after Planets.KnockTexts.
    /// </summary>
    const int KnocksForBox = 5;

    /// <summary>Blows of those who are thrown against it, under which a shut door gives way.</summary>
    const int KnocksForDoor = 2;

    /// <summary>
    /// Door and hatch mirror each other: the door is folded to a fifth of its height when on, the
    /// hatch when off. GivesWay tells them apart by OffScale alone, so a change of that scale also
    /// changes which hit count they get.
    /// </summary>
    static Dictionary<string, Part> Moon => new()
    {
        ["Comb Lever"] = new(Is<QorFrontierSwitchGimmickBattleController>(lever =>
        {
            (lever.OnSkillName, lever.OnInstantSkillName) = (GimmickSkills.Of("LeverOn"), GimmickSkills.Of("LeverOn"));
            (lever.OffSkillName, lever.OffInstantSkillName) = (GimmickSkills.Of("LeverOff"), GimmickSkills.Of("LeverOff"));
            (lever.switchInterval, lever.isNoSkillTarget, lever.onCharaMode) = (LeverRests, true, FrontierCounter.AttackerMode.ThrownOnly);
        }), (1, .75f, .6f)),
        ["Comb Door"] = new(Is<QorFrontierSwitchLinkGimmickBattleController>(door =>
        {
            (door.OnSkillName, door.OffSkillName, door.isDamageSwitching) = (GimmickSkills.Of("DoorFolds"), GimmickSkills.Of("DoorFolds"), false);
            (door.OnScale, door.OnMoveTime, door.OffMoveTime) = (new(1, .2f, 1), .7f, .7f);
        }), (2.05f, 1.65f, .45f), Moves: "Comb") { Raised = Gimmicks.CombTop },
        // The lever shuts it, and opens the other one.
        ["Comb Hatch"] = new(Is<QorFrontierSwitchLinkGimmickBattleController>(hatch =>
        {
            (hatch.OnSkillName, hatch.OffSkillName, hatch.isDamageSwitching) = (GimmickSkills.Of("DoorFolds"), GimmickSkills.Of("DoorFolds"), false);
            (hatch.OffScale, hatch.OnMoveTime, hatch.OffMoveTime) = (new(1, .2f, 1), .7f, .7f);
        }), (2.05f, 1.65f, .45f), Moves: "Comb") { Raised = Gimmicks.CombTop },
        ["Wax Lift"] = new(Is<QorFrontierPotGimmickBattleController>(lift =>
        {
            // Join picks these by index, so the order is fixed: 0 rises, 1 sinks. A lift at height
            // 0 has Back 1, so the lever's on uses 1 - 1 = 0 and its off uses 1. A lift that
            // already stands above 0 has Back 0, and on sends it down.
            lift.ExternalExecuteSkillNames = [GimmickSkills.Of("LiftRises"), GimmickSkills.Of("LiftSinks")];
            (lift.isUpVecOnly, lift.equalErroeValue, lift.disablePlayerHitAttack) = (true, .3f, true);
        }), (.18f, .12f, 1.36f), Moves: "Lift") { Risen = ("up", GimmickSkills.LiftHeight) },
        ["Money Box"] = new(Is<QorFrontierBonusBoxGimmickBattleController>(box =>
        {
            (box.damageCountMAX, box.damageIntervalTime) = (KnocksForBox, .2f);
            (box.deadSkillName, box.recoveryDeadSkill) = (GimmickSkills.Of("BoxOpens"), GimmickSkills.Of("BoxIsOpen"));
            // Five knocks give four balloons, with left from 1 to 4: the entry at index 0 takes
            // text KnockTexts + 1, and the last one KnockTexts + 4.
            box.countChatData = [.. Enumerable.Range(1, KnocksForBox - 1).Select(left => new QorBattleChatGUIData
            {
                m_DialogBoxType = QorDialogBoxTypes.Balloon, m_TextIds = [Planets.KnockTexts + left], m_DespawnTime = 1.4f,
                m_BalloonEmotionOffsetPosition = new(0, 2.6f, 0), m_TextSize = new(24, 24), m_MaxReduceScaleSize = .3f,
            })];
        }), (.95f, .9f, .85f)),
        ["Cell"] = new(Is<QorFrontierWormholeInGimmickBattleController>(cell => cell.wormEffectName = GimmickSkills.Of("CellSwallows")),
            (Gimmicks.CellMiddle, .8f, .8f))
            { IsArea = true, Raised = Gimmicks.CellMiddle, Finish = ShowsWhenOpen },
        ["Far Cell"] = new(Is<QorFrontierWormholeOutGimmickBattleController>(cell =>
                (cell.wormEffectName, cell.guestSkillName) = (GimmickSkills.Of("CellLetsOut"), GimmickSkills.Of("Honeyed"))),
            (Gimmicks.CellMiddle, .8f, .8f))
            { IsArea = true, Raised = Gimmicks.CellMiddle, Finish = ShowsWhenOpen },
    };

    /// <summary>
    /// Takes the first entry over all planets whose stage equals this one. A stage of no planet
    /// gives an empty array, so Watch then adds nothing.
    /// </summary>
    static Feat[] FeatsOf(StageDef stage) => Planets.All.SelectMany(planet => planet.Stages).FirstOrDefault(other => other.Stage == stage)?.Feats ?? [];

    /// <summary>The parts of a battle that cost a feat of the planet's stages.</summary>
    public static void Watch(SceneObject root, StageDef stage)
    {
        var feats = FeatsOf(stage);
        // The place of a feat in the array is also its flag index, so feats without a check still
        // count, and a new order of Feats moves the flags.
        for (var i = 0; i < feats.Length; i++)
        {
            // The first arm that fits wins: a feat with both NobodyFalls and MostKicks gets only
            // the first check. A limit of 3 kicks sets kickCount to 4, the first kick too many. A
            // limit of 0 gives no check.
            QorFrontierStateCheckComponent? check = feats[i] switch
            {
                { NobodyFalls: true } => root.Child("Nobody Falls").With<QorFrontierDeadCheckComponent>(),
                { MostKicks: > 0 and var most } =>
                    root.Child("Few Kicks").With<QorFrontierKickCountCheckComponent>(kicks => kicks.kickCount = most + 1),
                _ => null,
            };
            if (check != null)
                (check.setMode, check.achiveFlagIndex) = (QorFrontierAchieveSetSkillElement.AchieveSetMode.Remove, i);
        }
    }

    /// <summary>
    /// Connects the units of a wave: the lever turns all doors and sends the lift; a beam hangs from its hooks; the first cell leads to the far one.
    /// </summary>
    static void Join(List<SceneObject> units)
    {
        // The link controller is a kind of switch controller, so the search for the lever finds
        // doors as well, and they must be sifted out. Without a lever, doors and lifts are left as
        // the table made them.
        if (Find<QorFrontierSwitchGimmickBattleController>(units)
            .FirstOrDefault(unit => unit is not QorFrontierSwitchLinkGimmickBattleController) is { } lever)
        {
            QorFrontierSwitchLinkGimmickBattleController[] doors = [.. Find<QorFrontierSwitchLinkGimmickBattleController>(units)];
            // With two doors or more, GivesWay lets each be knocked open: one with an OffScale of
            // 1 gets OnHitCount 2 and OffHitCount -1, and the Comb Hatch, folded when off, gets -1
            // and 2. A single door keeps isDamageSwitching false.
            lever.syncSwitchList = doors;
            // Whoever hits the lever by chance shuts one way again and again.
            if (doors.Length > 1)
                Array.ForEach(doors, GivesWay);
            // Where a lift was, it still is when the battle is taken up again.
            lever.targetBCList = [.. Find<QorFrontierPotGimmickBattleController>(units)
                .Select(lift => (Lift: lift, Back: lift.Transform.LocalPosition.Y > 0 ? 0 : 1))
                .Select(one => new QorFrontierSwitchGimmickBattleController.ExecGimmickData
                {
                    target = one.Lift, onUseSkillIndex = 1 - one.Back, offUseSkillIndex = one.Back, onInstantSkillIndex = -1, offInstantSkillIndex = -1,
                })];
        }
        // Kept as an array, since hooks are taken by position: the first two in the order of the
        // units. Every beam gets the same two, and a missing hook leaves its anchor null.
        var hooks = Find<QorJointAnchorGimmickBattleController2>(units).ToArray();
        foreach (var beam in Find<QorDoubleJointGimmickBattleController2>(units))
            (beam.anchor1, beam.anchor2) = (hooks.ElementAtOrDefault(0), hooks.ElementAtOrDefault(1));
        // Several cells would all lead to the first far cell; with none, the target is null.
        foreach (var cell in Find<QorFrontierWormholeInGimmickBattleController>(units))
            cell.targetWormholeHoleOut = Find<QorFrontierWormholeOutGimmickBattleController>(units).FirstOrDefault();
    }

    /// <summary>It opens under blows, and never shuts.</summary>
    static void GivesWay(QorFrontierSwitchLinkGimmickBattleController door)
    {
        (door.isDamageSwitching, door.isNoSkillTarget, door.onCharaMode) = (true, true, FrontierCounter.AttackerMode.ThrownOnly);
        (door.OnHitCount, door.OffHitCount) = door.OffScale == Vector3.One ? (KnocksForDoor, -1) : (-1, KnocksForDoor);
    }

    /// <summary>
    /// Units without the component drop out, as OfType skips null, and the order of units stays.
    /// The search is lazy and runs anew whenever the result is walked through.
    /// </summary>
    static IEnumerable<T> Find<T>(List<SceneObject> units) where T : Component => units.Select(unit => unit.Get<T>()).OfType<T>();

    /// <summary>
    /// Serves both kinds of cell through their common base. The look must have a node "Comb" with a
    /// child "Sheer", or this throws while the unit is built.
    /// </summary>
    static void ShowsWhenOpen(SceneObject unit, IReadOnlyDictionary<string, SceneObject> nodes) =>
        unit.Get<QorFrontierWormholeGimmickBattleController>()!.warpActiveEffect = nodes["Comb"].Transform.Find("Sheer")!.Object;
}

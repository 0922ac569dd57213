using Vantoria.Content.Art.Creatures;
using Vantoria.Content.Skills;
using Vantoria.Game.Battle.Families.Trades;

namespace Vantoria.Content.Art.Toys;

// Stronger forms of the first isles' Hush, each with an additional ability.
internal static partial class FoeTricks
{
    static readonly Dictionary<string, Action<SceneObject, Action<QorEnemyBattleController2>>> cousins = new()
    {
        ["P_SlipperySidler"] = Is<QorAvoidAndRevivalEnemyBattleController>(curtain =>
        {
            StepsBack(curtain.m_BackPositionOverLine);
            (curtain.m_DefBlockPower, curtain.blockedSkillName) = (Chance.Sure / 4, CommonSkills.Foes + ":Slips");
            GetsUpOnce(curtain);
        }),
        // Water only makes it wet; any other colour takes a brick.
        ["P_PaintedBrickHeap"] = Is<QorTowerCollapseDamageOneEnemyBattleController2>(heap =>
            (heap.resistPar, heap.noDamageSkillName, heap.extraIdleSkillName) = (0, CommonSkills.Foes + ":Drips", CommonSkills.Foes + ":StillWet")),
        ["P_PatchBag"] = Is<QorVersatileEnemyBattleController>(bag =>
        {
            bag.Object.With<QorVersatileEnemyFieldDataV001>(sews =>
            {
                (sews.m_MonitorBuffType, sews.m_MonitoredBuffTypes) = (QorVersatileEnemyFieldDataV001.MonitorBuffType.ExpiredAll, [BuffType.ATField]);
                sews.m_SkillNamesForBuffExpired = [CommonSkills.Foes + ":SewsPatches"];
            });
            // It has both effects from the start.
            bag.Object.With<QorBuffAttacher>(on =>
            {
                on.attachBuff = BuffType.ATField;
                on.buffCount = Patches;
                on.buffPower = 1;
                on.enableResume = true;
            });
            bag.Object.With<QorATFieldData>(patch =>
            {
                patch.m_ShieldSkillName = CommonSkills.Foes + ":Muffled";
                patch.m_BreakShieldSkillName = CommonSkills.Foes + ":QuiltTears";
            });
        }),
        ["P_FrostLamp"] = Is<QorEnemyParticleStopBattleController>(lamp => lamp.stopParticleLists = [Snows(lamp.Object)]),
        ["P_QuickwittedSockling"] = Is<QorExAndRevivalEnemyBattleController2>(sock =>
        {
            GetsUpOnce(sock);
            string[] tricks = [.. FoeSkills.Names("P_QuickwittedSockling")];
            sock.exNormalSkillSets =
            [
                new() { aiSet = [new() { aiType = EnemyAI.HpLessPercent, aiParameter = 50 }], normalSkillSets = [Row(tricks[2], tricks[1])] },
                new()
                {
                    aiSet = [new() { aiType = EnemyAI.TurnGreater, aiParameter = 2 }],
                    skillSelectMode = QorExNormalSkillSet.SkillSelectMode.Random2,
                    normalSkillSets = [Row(tricks[1]), Row(tricks[2])],
                },
                new() { normalSkillSets = [Row(tricks[0])] },
            ];
        }),
        // Flames bend it. All others only dent it, however well they aim: a critical blow is worth as much as any other, and never less.
        ["P_TinWaistcoat"] = Is<QorExAttributeEnemyBattleController2>(tin =>
        {
            (tin.resistChoki, tin.resistChokiDamageSkillName) = (100 * Bends, CommonSkills.Foes + ":Bends");
            (tin.isCriticalDamageCut, tin.criticalDamageCutPowerRate) = (true, 33);
        }),
        ["P_FlatIron"] = Is<QorEnemyBattleController2>(iron => iron.unitFeature |= UnitFeature.Chromium),
        // Gives it a shield, so that companions who remove shields can use their skill.
        ["P_PracticeBag"] = Is<QorDamageReflectForPreViewEnemyBattleController>(bag =>
        {
            bag.m_BuffType = BuffType.ReduceDamage;
            bag.m_BuffCount = 1;
            bag.m_BuffPower = .5f;
            bag.m_BuffLevel = 1;
            bag.m_BuffIdleSkillName = CommonSkills.Foes + ":Padded";
            bag.m_BuffBreakSkillName = CommonSkills.Foes + ":QuiltTears";
        }),
    };

    /// <summary>On a skin of its own, which the game shows where colours count.</summary>
    public static void WearsArmour(SceneObject body, string model, Modelling.Skeleton skeleton, Dictionary<string, SceneObject> nodes)
    {
        if (Hush.ArmourOf(model, skeleton) is not { } armour)
            return;
        var skin = ToyParts.AddSkin(body, armour, nodes, ToyParts.Felt());
        skin.SharedMesh!.Name = "armour";
        body.GetAbove<QorExAttributeAndRevivalBattlteController>()!.techArmor = skin.Object;
    }

    /// <summary>Back to its own side after an attack that leads away from there; its skill must not bring it home.</summary>
    static void StepsBack(QorBackPositionOverLine way)
    {
        // Where it lands there is room for its own width.
        (way.m_Enabled, way.m_OffsetDistanceFromPrincessLine, way.m_MaxDistance, way.m_RadiusOverlapping) = (true, 8, 4, .9f);
        (way.m_StartBackStepSkillName, way.m_EndBackStepSkillName) = (Hop, "");
    }

    static void GetsUpOnce(QorRevivalEnemyBattleController foe)
    {
        foe.m_StatusRankDatas = [.. Enumerable.Repeat(new QorRevivalEnemyBattleController.StatusRankData { RevivalCount = 1, RevivalValue = 60 },
            Ranks)];
        foe.m_ReviveController.m_RevivalSkillName = Rises;
        foe.m_ReviveController.m_SpriteRevivalType = QorReviveController.SpriteRevivalTypes.Common;
    }

    /// <summary>Round the lamp, always.</summary>
    static ParticleSystem Snows(SceneObject lamp) =>
        BattleEffects.Add(lamp.Child("Snow").At(0, 1.9f), "Flakes", BattleEffects.Star, 0, 1.6f, .22f, p =>
        {
            p.Loop = true;
            p.PlayAtStart = true;
            p.Rate = 12;
            p.Shape = EmitShape.Sphere;
            p.Radius = .9f;
            (p.StartSpeed, p.StartColor, p.ColorOverLife) = (MinMax.Between(.1f, .5f), new(.92f, .98f, 1), BattleEffects.Fades());
        }).Object.Get<ParticleSystem>()!;
}

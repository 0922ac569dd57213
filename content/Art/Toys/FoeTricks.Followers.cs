/*
 * Holds a table from prefab name to the setup that gives an enemy's battle controller its numbers,
 * skill names, child objects and added components. Is takes each setup together with the
 * controller type it is written for. The table is built once, but the body of a setup runs only
 * when its entry is applied, so models, prefabs and skill names are made or looked up then.
 * IsOfTheAttic stands apart as a method because the hushed table calls it too.
 */
using Vantoria.Content.Skills;
using Vantoria.Content.Skills.Crafts;
using Vantoria.Game.Battle.Families.BottlePost;
using Vantoria.Game.Battle.Families.CostumeAttic;
using Vantoria.Game.Battle.Families.FrostFair;
using Vantoria.Game.Battle.Families.Lighthouses;
using Vantoria.Game.Battle.Families.WashingLine;
using Vantoria.Game.Battle.Families.WeatherHouse;
using Chick = Vantoria.Game.Battle.Families.Brood.QorVadedezAvevedBattleController.LittleCharacterData;

namespace Vantoria.Content.Art.Toys;

// Enemies that came with the guests of the Weather House, the Washing Line, the Bottle Post, the Frost Fair and the Costume Attic.
internal static partial class FoeTricks
{
    static readonly Dictionary<string, Action<SceneObject, Action<QorEnemyBattleController2>>> followers = new()
    {
        ["P_WetBlanket"] = Is<QorGriamoreEnemyBattleController>(blanket =>
        {
            // Added with |= so that flags the controller already has stay set.
            blanket.unitFeature |= UnitFeature.SevenSinRedDemon;
            // Two blows run off it, and then it turns inside out.
            var umbrella = blanket.Object.Child("Umbrella").At(0, 1.9f);
            SkillScore.Model(umbrella, "Umber", .9f);
            // Hidden once its model is on. The blanket gets the object as shieldObject, and
            // nothing in this setup shows it again.
            umbrella.SetActive(false);
            (blanket.shieldObject, blanket.shieldBrokenSkillName) = (umbrella, Cracks);
            // Already open when it comes: few blankets live to put it up.
            blanket.Object.With<QorBuffAttacher>(up =>
                (up.attachBuff, up.buffCount, up.buffPower, up.enableResume) = (BuffType.ATField, RunOff, 1, true));
            blanket.Object.With<QorATFieldData>(drips =>
            {
                // The blow that is held off and the one that ends the shield name the same skill
                // here; the sign that the umbrella is gone is Cracks, in shieldBrokenSkillName.
                drips.m_ShieldSkillName = CommonSkills.Foes + ":Muffled";
                drips.m_BreakShieldSkillName = CommonSkills.Foes + ":Muffled";
            });
        }),
        // Something over its head is nothing new to it.
        ["P_StraySheet"] = Is<QorBeastTitanEnemyBattleController>(sheet => sheet.m_DownHitPowerRate = .2f),
        ["P_Undelivered"] = Is<QorYorishiroEnemyBattleController>(parcel =>
        {
            parcel.unitFeature |= UnitFeature.MagiYorishiro;
            parcel.m_IndexMaterialForBodyLight = 0;
            // Plain text that the compiler does not check against the shader: whoever renames the
            // property there must rename it here. It is meant for the material at the index set
            // above.
            parcel.PropertyNameForBodyLight = "_EdgeCol";
            parcel.m_StartDelayTimeForBodyLight = .1f;
            parcel.m_AnimationTimeForBodyLight = .35f;
        }),
        ["P_IceFisher"] = Is<QorFateRiderEnemyBattleController>(hut =>
        {
            // Filled in, not created: the controller must already have this system when the setup
            // runs, or the first assignment fails.
            var lines = hut.m_ZenigataSystem;
            lines.m_WirePrefab = Lines.Line("Fish hook");
            lines.m_StartNodeName = "HairTip";
            lines.m_MaxWireNum = 3;
            // One entry for each skill level, two hits and then three. The highest does not exceed
            // the three wires allowed above; raise both together.
            lines.m_HitCountsBySkillLevel = [2, 3];
            lines.m_SkillTargetSelector = new()
            {
                areaWidth = 30,
                areaHeight = 14,
                targetSelectMode = QorSkillTargetSelector.TargetSelectMode.NearToFar,
            };
            hut.m_HitSkillNames = [CommonSkills.Foes + ":Loop", CommonSkills.Foes + ":Drop"];
            hut.m_BloodFortAndromedaSkillName = CommonSkills.Foes + ":Freezes";
            // Its hooks hold until the blows have landed.
            (hut.m_StartAnimationLength, hut.m_LoopChainsAnimationTime, hut.m_EndAnimationLength) = (.6f, .48f, 0);
        }),
        ["P_ColdButterball"] = Is<QorSoftIronHeartEnemyBattleController>(butter =>
        {
            (butter.nankaCountList, butter.NankaTime) = ([.. Enumerable.Range(1, Ranks).Select(level => 2 + level / 4)], Soft / 2);
            (butter.MutekiDamageSkillName, butter.NankaStartSkillName, butter.NankaEndSkillName) = (Clink, Cracks, Hop);
            // Its second life is frozen in: only a companion that unpicks can remove it.
            butter.m_StatusRankDatas = [.. Enumerable.Repeat(new QorRevivalEnemyBattleController.StatusRankData
            {
                RevivalCount = 1,
                RevivalValue = 60,
                IronStartCount = 1,
            }, Ranks)];
            // The same two settings as in GetsUpOnce. Calling that method here instead would
            // replace the rank data above with its own, and IronStartCount would be lost.
            butter.m_ReviveController.m_RevivalSkillName = Rises;
            butter.m_ReviveController.m_SpriteRevivalType = QorReviveController.SpriteRevivalTypes.Common;
        }),
        ["P_Trunk"] = Is<QorMakarovDreyarEnemyBattleController>(IsOfTheAttic),
        ["P_BroodingHush"] = Is<QorVadedezAvevedEnemyBattleController>(hen =>
        {
            (hen.RevivalCount, hen.RevivalValue, hen.m_CharacterAtkRate) = (1, 50, .45f);
            // This controller takes its one revival, at 50, from fields of its own and not from a
            // list by rank, so GetsUpOnce does not fit; only the skill is the usual one.
            hen.m_ReviveController.m_RevivalSkillName = Rises;
            hen.m_ReviveController.m_SpriteRevivalType = QorReviveController.SpriteRevivalTypes.VadedezAveved;
            hen.chicks.m_WaitTimeForMoveAfterPose = .4f;
            hen.chicks.m_SpreadDistanceLittleCharacters = .5f;
            hen.chicks.m_SpreadTimeLittleCharacters = .25f;
            // Three chicks, one for each place: before the hen, behind her and above her. The
            // index sets both their order and their start, so they wait 0, .35 and .7 seconds
            // before they attack. A fourth place would add a chick that waits 1.05. The cast is
            // needed because a bare list in brackets has no type on which to call Select.
            hen.chicks.m_LittleCharacters = [.. ((Vector3[])[new(0, .02f, 1.15f), new(0, .02f, -1.1f), new(0, 1.9f, -.1f)]).Select((place, i) =>
                new Chick
                {
                    m_PrefabName = VisitorSkills.Of("ButtonChick"), m_SortIndex = i, m_IdleOffsetPosition = place,
                    m_WaitTimeForStartAttack = i * .35f,
                    m_TeleportSystem = new()
                    {
                        offsetPos = new(0, -.3f, 1.1f),
                        startMoveSkillName = Hop,
                        teleportTime = .05f,
                        fadeOutTime = .12f,
                        fadeInTime = .1f,
                    },
                })];
        }),
        ["P_GreatLull"] = Is<QorLadyleeEnemyBattleController>(cradle =>
        {
            // Its sides are solid, too.
            cradle.Object.Child("Sides").On((int)Layer.Enemy).With<BoxCollider>(sides =>
            {
                // Centre and size together give a box from .5 to 2.5 in height, 1.2 to either side
                // and 2.5 to front and back, measured from the child's own origin.
                sides.Center = new(0, 1.5f, 0);
                sides.Size = new(2.4f, 2, 5);
            });
            cradle.m_LargeScaleMagicSkillName = VisitorSkills.Of("LullsAll");
            cradle.m_MissLargeScaleMagicSkillName = VisitorSkills.Of("LullsNobody");
            cradle.slumberSkillName = VisitorSkills.Of("Slumbers");
            cradle.m_BgWaitForSeconds = 2;
            // Night is called for each cradle that is set up, not once for the table.
            cradle.m_BgPrefab = Skills.Knacks.Gestures.Night();
        }),
    };

    /// <summary>Marks an enemy from the attic, against which some companions are stronger.</summary>
    static void IsOfTheAttic(QorEnemyBattleController2 foe) => foe.unitFeature |= UnitFeature.FairyTailAcnologia;
}

/*
 * Puts a supporter avatar into the battle for one wave. CreateSupporterAvatar first tries to reuse
 * the avatar it remembered from an earlier call; otherwise it looks up popEnemyID in the enemy
 * table, creates the avatar, remembers its name, place and scale, and lets SetUp fill in the
 * unit's strength. Both ways end with registering the avatar in the battle manager.
 */
using System.Collections;

namespace Vantoria.Game.Battle.Stage.Places;

/// <summary>Position of a supporter in this wave.</summary>
public class QorPutSupporter2 : Component
{
    /// <summary>Id in the table of enemies; 0 for none.</summary>
    public int popEnemyID;

    /// <summary>Text of the name, with "%d" for the level.</summary>
    public int nameTextId = QorPutEnemy2.LevelNameTextId;

    /// <summary>Degrees.</summary>
    public Vector3 m_PutRotation;

    /// <summary>
    /// What PutPoint.Reuse needs on a later call. Written only once an avatar exists, so a failed
    /// creation leaves the three as they were.
    /// </summary>
    string supporterAvatarName = "";
    Vector3 supporterPutPosition;
    float supporterPutScale = 1;

    void editorSetup() => Object.Layer = (int)Layer.IgnoreRaycast;

    public IEnumerator CreateSupporterAvatar(int waveIndex)
    {
        if (PutPoint.Reuse(supporterAvatarName, supporterPutPosition, supporterPutScale) is { } present)
        {
            SetRotation(present);
            QorBattleManager.Instance.AddBattleObject(present.Object, UnitType.Supporter);
            yield break;
        }
        if (PutPoint.Enemies is not { } enemies || !enemies.ContainsId(popEnemyID))
        {
            Log.Warn(PutPoint.UnknownSupporter + popEnemyID);
            yield break;
        }
        var figure = enemies.GetStringFromId(popEnemyID, "enemy_name");
        if (string.IsNullOrEmpty(figure))
            yield break;

        // waveIndex counts from 0, the name from 1: index 0 with id 7 gives "supporter_1_7".
        // GetAvatar finds the new avatar by this name.
        var name = $"supporter_{waveIndex + 1}_{popEnemyID}";
        var place = Transform.Position with { X = 0 };
        yield return StartRoutine(QorAvatarManager.Instance.CreateAssetBundleAvatar(Object, name, figure, place, Quaternion.Identity, true));
        if (QorAvatarManager.Instance.GetAvatar(name, true) is not { } avatar)
            yield break;

        supporterAvatarName = name;
        supporterPutPosition = place;
        // The table holds percent: 150 gives 1.5. The float divisor keeps the fraction.
        supporterPutScale = enemies.GetIntFromId(popEnemyID, "scale") / 100f;
        avatar.SetScale(supporterPutScale);
        SetRotation(avatar);
        if (avatar.GetBattleController() is { } unit)
            SetUp(unit, enemies, QorDynamicStatusManager.Instance.SelectStageLV);
        QorBattleManager.Instance.AddBattleObject(avatar.Object, UnitType.Supporter);
    }

    void SetUp(QorBattleController2 unit, QorTableData enemies, int stageLevel)
    {
        unit.mySkillManager.Alive()?.SetSkillScale(supporterPutScale);
        unit.SetDisplay(false, false);
        if (unit is QorSupporterBattleController2 supporter)
            supporter.popEnemyID = popEnemyID;
        var level = OfRank("lv_rank");
        unit.SetStatus(level, OfRank("hp_rank"), OfRank("atk_rank"), OfRank("def_rank"), 0, 0, 0);
        unit.SetAttribute((AttributeType)enemies.GetIntFromId(popEnemyID, "attribute_type"));
        unit.SetCharacterName(PutPoint.NameOf(nameTextId, level));

        // Joins column and stage level: "hp_rank" at level 3 reads the column "hp_rank3".
        int OfRank(string column) => enemies.GetIntFromId(popEnemyID, column + stageLevel);
    }

    void SetRotation(QorAvatar avatar)
    {
        // For a controller of another type m_PutRotation has no effect.
        if (avatar.GetBattleController() is QorSupporterBattleController2 supporter)
            supporter.Transform.Rotation = Maths.Euler(m_PutRotation);
    }
}

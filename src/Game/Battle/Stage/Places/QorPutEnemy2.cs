/*
 * Creates one enemy of a wave within its area, facing left, and brings the same figure back when
 * it is asked for again. CreateEnemyAvatar tries Reuse first; otherwise it needs a row in the
 * enemy table and an entry in the battle's plan, loads the figure with CreateFigure, and gives it
 * strength, nature, drops and name before it joins the battle. The name, position and scale kept
 * in the fields link these calls: CreateFigure fills them once the avatar exists, and Reuse relies
 * on them.
 */
using System.Collections;
using System.Globalization;

namespace Vantoria.Game.Battle.Stage.Places;

/// <summary>Where one enemy of a wave stands; the battle says which.</summary>
public partial class QorPutEnemy2 : Component
{
    internal const int LevelNameTextId = 2000001;

    // Lists of enemies and their hit points, in the same order. They override the table.
    const int OVERWRITE_HP_ENEMYS_ID = 800001500, OVERWRITE_HP_VALUE_ID = 800001501;

    /// <summary>Index in the plan of the battle, from 1.</summary>
    public int popID;

    public int attackOrder;

    /// <summary>The enemy stands on a board and falls when it is pushed off.</summary>
    public bool isPerch;

    /// <summary>Unit for skill previews: an enemy's id, a player's job below 0, or 0 for none.</summary>
    public int directEnemyId;

    public DirectPutStatus directPutStatus;

    /// <summary>Standby skill for skill previews.</summary>
    public string stanbySkillName = "";

    /// <summary>Prepared: the area in which it appears.</summary>
    public Collider? myCollider;

    /// <summary>Avatar of the enemy that stands here; empty until then.</summary>
    internal string enemyAvatarName = "";

    Vector3 enemyPutPosition;
    float enemyPutScale = 1;
    Dictionary<int, int>? overwriteEnemyID2HP;

    /// <summary>State of a unit in a skill preview.</summary>
    public enum DirectPutStatus
    {
        None = 0,
        PlayerDead = 1,
        StandbySkill = 2,
    }

    public string StandbySkillName => stanbySkillName;

    void editorSetup() => myCollider = PutPoint.Prepare(Object);

    /// <summary>
    /// Holds one entry even when no skill is set; that entry is then empty.
    /// </summary>
    public string[] GetAssetBundleNames() => [stanbySkillName];

    public IEnumerator CreateEnemyAvatar(int waveIndex, int popid, int enemyid)
    {
        if (Reuse() is { } present)
        {
            QorBattleManager.Instance.AddBattleObject(present.Object, UnitType.Enemy);
            yield break;
        }
        if (PutPoint.Enemies is not { } enemies || !enemies.ContainsId(enemyid))
        {
            Log.Warn(PutPoint.UnknownEnemy + enemyid);
            yield break;
        }
        if (Run.BattleData.GetEnemyPopInfo(waveIndex, popid) is not { } pop)
        {
            Log.Warn($"ポップID[{popID}]の配置情報 enemyPopInfo2 がありません！->{enemyid}");
            yield break;
        }
        // Waves count from 0 here but from 1 in the name: wave 0 with popid 3 gives enemy_1_3.
        // Reuse finds the figure by this name later.
        yield return StartRoutine(CreateFigure($"enemy_{waveIndex + 1}_{popid}", enemies, enemyid));
        if (FindFigure() is not { } avatar)
            yield break;

        // A figure with another kind of controller still joins the battle below, but without
        // strength, nature, drops or name.
        if (avatar.GetBattleController() is QorEnemyBattleController2 unit)
        {
            (unit.popID, unit.popEnemyID, unit.isPerched) = (popid, enemyid, isPerch);
            unit.SetAttackOrder(attackOrder);
            unit.AddFeature(UnitFeature.Enemy);
            var level = SetStrength(unit, enemies, enemyid);
            SetNature(unit, enemies, enemyid);
            // Has to follow SetNature, which assigns the resist numbers that MakeBoss only raises.
            if (Run.subjugationData.IsSubjugation())
                MakeBoss(unit);
            unit.SetDrops(pop.hpDropCount, pop.deadDropCount, pop.coinValue);
            unit.SetCharacterName(PutPoint.NameOf(LevelNameTextId, level));
            // Comes after SetStrength, so that a listed value wins over the table, its factor and
            // a subjugation.
            OverwriteHP(unit);
        }
        QorBattleManager.Instance.AddBattleObject(avatar.Object, UnitType.Enemy);
    }

    /// <summary>
    /// Null when no figure was made here or its avatar is gone. The shared method restores place
    /// and scale but not the rotation, so that is set here.
    /// </summary>
    QorAvatar? Reuse()
    {
        if (PutPoint.Reuse(enemyAvatarName, enemyPutPosition, enemyPutScale) is not { } avatar)
            return null;
        avatar.Transform.Rotation = PutPoint.Left;
        return avatar;
    }

    QorAvatar? FindFigure() => enemyAvatarName == "" ? null : QorAvatarManager.Instance.GetAvatar(enemyAvatarName, true);

    /// <summary>Leaves the name empty when there is no such figure.</summary>
    IEnumerator CreateFigure(string name, QorTableData enemies, int enemyid)
    {
        // Cleared first, so that giving up before the new avatar exists leaves no old name by
        // which an earlier figure would be taken for this one.
        enemyAvatarName = "";
        var figure = enemies.GetStringFromId(enemyid, "enemy_name");
        if (string.IsNullOrEmpty(figure))
            yield break;
        // Chosen once and kept, so that a reused figure returns to the same spot instead of a new
        // random one.
        var place = PutPoint.Choose(Object, myCollider);
        yield return StartRoutine(QorAvatarManager.Instance.CreateAssetBundleAvatar(Object, name, figure, place, PutPoint.Left, true));
        if (QorAvatarManager.Instance.GetAvatar(name, true) is not { } avatar)
            yield break;

        (enemyAvatarName, enemyPutPosition) = (name, place);
        // The table holds per cent: 150 makes the figure, and its skills below, 1.5 times as
        // large.
        enemyPutScale = enemies.GetIntFromId(enemyid, "scale") / 100f;
        avatar.SetScale(enemyPutScale, 1, 1);
        if (avatar.GetBattleController() is not { } unit)
            yield break;
        unit.mySkillManager.Alive()?.SetSkillScale(enemyPutScale);
        unit.SetDisplay(false, false);
        unit.SetRare((byte)enemies.GetIntFromId(enemyid, "rare"));
    }

    /// <summary>Sets the enemy's strength by the stage's level or a subjugation's; returns its level.</summary>
    int SetStrength(QorEnemyBattleController2 unit, QorTableData enemies, int enemyid)
    {
        var stageLevel = Run.SelectStageLV;
        var strength = Strength.Of(enemies, enemyid, stageLevel);
        // A subjugation replaces all seven values, the level included. The reflect rate still
        // comes from the table, and the factor in Hp still goes by the stage's level.
        if (Run.subjugationData.IsSubjugation())
            strength = Strength.OfSubjugation(enemyid, Run.Hunt.Level);
        unit.SetStatus(strength.Level, Hp(strength.Hp), strength.Atk, strength.Def, Hp(strength.Parts1), Hp(strength.Parts2), Hp(strength.Parts3),
            enemies.GetIntFromId(enemyid, "reflect_rate"));
        return strength.Level;

        float Hp(float hp) => AdjustHpFromHugeHpEnemy(stageLevel, enemyid, hp);
    }

    /// <summary>Some that are hunted alone are met elsewhere among others. What a skill or a bonus does to bosses, it does to them, too.</summary>
    static void MakeBoss(QorEnemyBattleController2 unit)
    {
        // A lower limit: a resist number of 1 becomes 3, while 5 stays 5.
        const int ResistOfBoss = 3;
        unit.bossEnemy = unit.disableOutCheck = true;
        unit.SetRare((byte)QorBattleHpGUI.RareType.Boss);
        (unit.poisonResistNo, unit.stunResistNo) = (Math.Max(unit.poisonResistNo, ResistOfBoss), Math.Max(unit.stunResistNo, ResistOfBoss));
    }

    static void SetNature(QorEnemyBattleController2 unit, QorTableData enemies, int enemyid)
    {
        // Numbers below FirstNewAttribute are cast to AttributeType; from there on they go
        // unchanged to a setter of their own.
        var attribute = Value("attribute_type");
        if (attribute < QorGenericFunction.FirstNewAttribute)
            unit.SetAttribute((AttributeType)attribute);
        else
            unit.SetNewAttribute(attribute);
        if (Value("undead_flag") > 0)
            unit.AddFeature(UnitFeature.Undead);
        // This column may be missing from the table, and then counts as 1.
        unit.poisonResistNo = enemies.ContainsKey("poison_resist") ? Value("poison_resist") : 1;
        unit.stunResistNo = Value("stun_resist");
        unit.changeType = (ChangeStateType)Math.Max(Value("change_type"), 0);
        unit.changeValue = Value("change_value");
        unit.changePoint = Value("change_point");

        int Value(string column) => enemies.GetIntFromId(enemyid, column);
    }

    /// <summary>Some enemies have more hit points than the table can hold.</summary>
    static float AdjustHpFromHugeHpEnemy(int rank, int enemyId, float hp)
    {
        // Level 4 reads the column hp_magnification_rank4. Without the table the factor is 0,
        // which leaves the hit points as they are; a factor of 10 turns 50000 into 500000.
        var factor = QorDataTableManager.Instance.Alive()?.GetTableData("longtype_hp_enemys")?.GetIntFromId(enemyId, "hp_magnification_rank" + rank)
            ?? 0;
        return factor > 0 ? hp * factor : hp;
    }

    void OverwriteHP(QorEnemyBattleController2 ebc)
    {
        // Read at the first enemy made here and kept for later ones.
        overwriteEnemyID2HP ??= ReadOverwrites();
        if (overwriteEnemyID2HP.TryGetValue(ebc.popEnemyID, out var hp))
            ebc.OverwriteNowHP(hp);
    }

    static Dictionary<int, int> ReadOverwrites()
    {
        var texts = QorDataTableManager.Instance;
        var (ids, values) = (texts.GetText(OVERWRITE_HP_ENEMYS_ID).Split('$'), texts.GetText(OVERWRITE_HP_VALUE_ID).Split('$'));
        Dictionary<int, int> found = [];
        // Pairs go by position, and the longer list's surplus is dropped. "101$102" with "5000$x"
        // gives only 101 its 5000, as a pair that is not two whole numbers is skipped; of a
        // repeated id the last one counts.
        foreach (var (id, value) in ids.Zip(values))
        {
            if (int.TryParse(id, CultureInfo.InvariantCulture, out var enemy) && int.TryParse(value, CultureInfo.InvariantCulture, out var hp))
                found[enemy] = hp;
        }
        return found;
    }

    /// <summary>
    /// Brings both sources of strength into one shape, which is handed on to SetStatus.
    /// </summary>
    readonly record struct Strength(int Level, float Hp, float Atk, float Def, float Parts1, float Parts2, float Parts3)
    {
        public static Strength Of(QorTableData enemies, int id, int stageLevel)
        {
            return new(Value("lv"), Value("hp"), Value("atk"), Value("def"), Value("parts_hp_01"), Value("parts_hp_02"), Value("parts_hp_03"));

            // Each column exists once per level: "hp" at stage level 2 is read from hp_rank2.
            int Value(string column) => enemies.GetIntFromId(id, $"{column}_rank{stageLevel}");
        }

        public static Strength OfSubjugation(int id, int level)
        {
            var data = Run.subjugationData;
            var hp = data.GetSubjugationEnemyHp(id, level);
            // There are no separate values for the parts, so each gets a third of the whole: 900
            // gives 300 apiece.
            return new(level, hp, data.GetSubjugationEnemyAtk(id, level), data.GetSubjugationEnemyDef(id, level), hp / 3, hp / 3, hp / 3);
        }
    }
}

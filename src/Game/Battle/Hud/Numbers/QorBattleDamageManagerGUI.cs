namespace Vantoria.Game.Battle.Hud.Numbers;

/// <summary>Numbers and words that rise from units that are hit.</summary>
public partial class QorBattleDamageManagerGUI : QorBattleGUIBase
{
    /// <summary>Design units.</summary>
    const float LowWord = -38;

    /// <summary>Sprite names, indexed by <see cref="QorCriticalData.Type"/>.</summary>
    static readonly string[] criticalWords = ["", "word_critical", "word_over", "word_super"];

    /// <summary>Signs of effects are among the numbers.</summary>
    public QorBattleDamageGUI? numbers, words;

    public QorBattleTotalDamageManagerGUI? battleTotalDamageManager;

    /// <summary>The pictures that stand for effects which break.</summary>
    public List<BreakBuffSpriteName> m_BreakBuffSpriteNames = [];

    /// <summary>The picture of an effect.</summary>
    public class BreakBuffSpriteName
    {
        public BuffType m_BuffType;
        public string m_SpriteName = "";
    }

    protected override void StartStep()
    {
        QorBattleManager.Instance.Alive()?.battleDamageManagerGUI = this;
        words.Alive()?.atlas = PaintedWords.Atlas;
        numbers.Alive()?.Beside = words;
        words.Alive()?.Beside = numbers;
    }

    protected override void DestructionStep()
    {
        if (QorBattleManager.Instance.Alive() is { } battle && battle.battleDamageManagerGUI == this)
            battle.battleDamageManagerGUI = null;
    }

    /// <param name="attributeDamage">The part of the damage that the attribute brought: the number counts on by it.</param>
    /// <param name="breakRebirth">The hit has taken a life.</param>
    /// <param name="share">Of the struck unit's hit points: the number is as large.</param>
    /// <param name="struck">Its number is told from those of its neighbours.</param>
    public void AddDamage(QorBattleController2? assailant, QorBattleDamageGUI.DamageType dtype, long damage, long attributeDamage, Vector3 worldPos,
        QorCriticalData? criticalData, QorBattleDamageGUI.AnimeType animeTypeDamageGUI, bool breakRebirth, float share = 0,
        QorBattleController2? struck = null)
    {
        if (damage == 0 || numbers == null)
            return;
        if (damage < 0)
            (dtype, damage, attributeDamage) = (QorBattleDamageGUI.DamageType.Recovery, -damage, 0);
        var critical = criticalData?.IsCriticalAttack() == true && damage >= QorBattleDamageGUI.BelowBump;
        if (dtype != QorBattleDamageGUI.DamageType.Coin)
            MakeWay();
        var number = numbers.AddNumber(dtype, damage, attributeDamage, worldPos, critical, animeTypeDamageGUI, share, struck);
        if (breakRebirth)
            AddBreakRebirth(worldPos);
        if (critical)
            words.Alive()?.AddWord(criticalWords[(int)criticalData!.type], number);
    }

    /// <param name="isMissed">Nobody warded it off: the attacker struck beside the unit.</param>
    public void AddBlock(Vector3 worldPos, bool isMissed = false)
    {
        MakeWay();
        words.Alive()?.AddWord(isMissed ? "word_miss" : "word_block", worldPos, 0);
    }

    void AddBreakRebirth(Vector3 worldPos) => words.Alive()?.AddWord("word_rebirth", worldPos, LowWord);

    /// <summary>Shows the sign of an effect that breaks; nothing for an effect without one.</summary>
    public void AddBreakBuff(Vector3 worldPos, BuffType buffType)
    {
        if (GetBreakBuffSpriteName(buffType) is { Length: > 0 } sign)
            numbers.Alive()?.AddWord(sign, worldPos, 0, isLarge: true);
    }

    string GetBreakBuffSpriteName(BuffType buffType) => m_BreakBuffSpriteNames.Find(sign => sign.m_BuffType == buffType)?.m_SpriteName ?? "";

    public void AddCritical(Vector3 worldPos) => words.Alive()?.AddWord(criticalWords[1], worldPos, 0);

    public void DelAllDamage()
    {
        Clear();
        battleTotalDamageManager.Alive()?.Hide();
    }

    /// <summary>Takes the numbers of the warm-up away: by now their pictures are loaded.</summary>
    public void PrePoolTemplates() => Clear();

    void MakeWay()
    {
        numbers.Alive()?.MakeWay();
        words.Alive()?.MakeWay();
    }

    void Clear()
    {
        numbers.Alive()?.Clear();
        words.Alive()?.Clear();
    }
}

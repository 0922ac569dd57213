/*
 * Turns the events counted in a battle into points for characters, kicks, coins and activities,
 * and keeps these parts and their sum. LoadScoreRatio has to run before CalcScore, because without
 * the tuning tables the character and coin parts come out as 0. ClearScore resets points and
 * counts, the Add methods and the flags' setters record events, and CalcScore reads them. Resume
 * and Recovery carry points, counts and flags through a snapshot, but not the tuning values, so a
 * new object that is recovered needs LoadScoreRatio as well.
 */
namespace Vantoria.Game.Data.BattleRecord;

// Calculates the score from the counted events.
public partial class UltimateInfo
{
    // Factors for a character with a weaker, equal or stronger attribute than the stage's boss.
    internal float NegativeAttributeRatio;
    internal float NormalAttributeRatio;
    internal float PositiveAttributeRatio;

    /// <summary>Score factor by stage type and character type.</summary>
    internal float[,]? StageCharacterRatio;

    /// <summary>Score factor of a helper who isn't a friend.</summary>
    internal float noraCharacterRatio = 0.5f;

    /// <summary>Kicks that a wave allows.</summary>
    internal int zuboWaveMul = 6;

    // Steps of the kick score and of the coin score: up to this percentage, these points.
    internal List<int>? zuboPercent;
    /// <summary>
    /// Runs parallel to zuboPercent: the same index gives a step's limit and its points. Step 0
    /// comes from texts 800001100 and 800001101, step 1 from the next two.
    /// </summary>
    internal List<int>? zuboScore;
    internal List<int>? coinPercent;
    internal List<int>? coinScore;

    /// <summary>The tuning values are read once in a run.</summary>
    bool loadRatio;

    /// <summary>
    /// Share of the full character points that the player's own character earns; party members
    /// count with 1.
    /// </summary>
    float playerCharacterRatio = 0.5f;
    float friendCharacterRatio = 0.5f;

    /// <summary>Points for staying within the mission's number of kicks.</summary>
    int zuboPerfectPoint = 1000;

    // Points for each activity; those that can happen often are shared among the waves.
    int NoTapNoHitScore = 3000;
    int NoTapAddHitScore = 2500;
    int WeakHitScore = 500;
    int CharacterDeadScore = 2000;
    /// <summary>
    /// Negative, so each continue takes points away.
    /// </summary>
    int ContinueScore = -1000;
    int mCriticalHitScore = 400;
    int mAvoidScore = 500;
    int m_TapSkillParallelKillScore = 1000;
    int m_TapSkillAllKillScore = 1500;
    int m_NoUsePlayerAndFriendCharacterScore = 2000;
    int m_NoDamageStageClearScore = 2000;

    /// <summary>
    /// Emptied by CalcScore and extended by AddLog.
    /// </summary>
    string? log;

    /// <summary>Reads the tuning values from the start-up texts.</summary>
    public void LoadScoreRatio()
    {
        if (loadRatio)
            return;

        // The texts hold whole numbers, here in ten-thousandths: 15000 stands for a factor of 1.5.
        // GetAttributeAttackPower chooses among these six.
        AttackPositiveAttributePower = Tuned(800001316) * 0.0001f;
        AttackNormalAttributePower = Tuned(800001317) * 0.0001f;
        AttackNegativeAttributePower = Tuned(800001318) * 0.0001f;
        DefPositiveAttributePower = Tuned(800001319) * 0.0001f;
        DefNormalAttributePower = Tuned(800001320) * 0.0001f;
        DefNegativeAttributePower = Tuned(800001321) * 0.0001f;
        // These are in hundredths, so 150 stands for 1.5.
        NegativeAttributeRatio = Tuned(800000956) * 0.01f;
        NormalAttributeRatio = Tuned(800000957) * 0.01f;
        PositiveAttributeRatio = Tuned(800000958) * 0.01f;

        // The sizes come from texts too: stage types first, character types second.
        StageCharacterRatio = new float[Tuned(800001301), Tuned(800001300)];
        // Each stage type owns ten text numbers, so stage 2 with character 3 reads 800000960 + 23
        // = 800000983. More than ten character types would run into the next stage's row.
        for (var stage = 0; stage < StageCharacterRatio.GetLength(0); stage++)
            for (var character = 0; character < StageCharacterRatio.GetLength(1); character++)
                StageCharacterRatio[stage, character] = Tuned(800000960 + 10 * stage + character) * 0.01f;

        zuboPerfectPoint = Tuned(800001325);
        zuboWaveMul = Tuned(800001326);
        (zuboPercent, zuboScore) = Steps(Tuned(800001302), 800001100);
        (coinPercent, coinScore) = Steps(Tuned(800001303), 800001200);
        playerCharacterRatio = Tuned(800001322) * 0.01f;
        friendCharacterRatio = Tuned(800001323) * 0.01f;
        noraCharacterRatio = Tuned(800001324) * 0.01f;

        NoTapNoHitScore = Tuned(800001311);
        NoTapAddHitScore = Tuned(800001312);
        WeakHitScore = Tuned(800001313);
        CharacterDeadScore = Tuned(800001314);
        ContinueScore = Tuned(800001315);
        mCriticalHitScore = Tuned(800001327);
        mAvoidScore = Tuned(800001328);
        m_TapSkillParallelKillScore = Tuned(800001329);
        m_TapSkillAllKillScore = Tuned(800001330);
        m_NoUsePlayerAndFriendCharacterScore = Tuned(800001331);
        m_NoDamageStageClearScore = Tuned(800001332);
        // Set last, so that a load that throws is repeated by the next call.
        loadRatio = true;

        static int Tuned(int text) => QorDataTableManager.Instance.GetIntFromTextStartupData(text);

        // A percentage and its points stand in one text after the other.
        static (List<int> Percent, List<int> Score) Steps(int count, int firstText) =>
            ([.. Enumerable.Range(0, count).Select(k => Tuned(firstText + 2 * k))],
            [.. Enumerable.Range(0, count).Select(k => Tuned(firstText + 2 * k + 1))]);
    }

    public void ClearScore()
    {
        // The best score goes as well, so it has to be set after this call.
        CharacterRatioPoint = ZuboCountPoint = CoinPoint = ActivityPoint = TotalScore = HishScore = 0;
        NoTapNoHitCount = NoTapAddHitCount = WeakHitCount = CharacterDeadCount = ContinueCount = mCriticalHitCount = mAvoidCount = 0;
        m_TapSkillParallelKillCount = 0;
        m_TapSkillParallelKillCountEnabled = m_IsTapSkillAllKill = m_IsTapSkillParallelKill = false;
        // These three start as true because they stand for something that has not happened; an
        // event in the battle has to turn them off.
        m_IsNoUsePlayerCharacter = m_IsNoUseFriendCharacter = m_IsNoDamageStageClear = true;
    }

    public void AddNoTapNoHitCount() => NoTapNoHitCount++;

    public void AddNoTapAddHitCount() => NoTapAddHitCount++;

    public void AddWeakHitCount() => WeakHitCount++;

    public void AddCharacterDeadCount() => CharacterDeadCount++;

    public void AddContinueCount() => ContinueCount++;

    public void AddCriticalHitCount() => mCriticalHitCount++;

    public void AddAvoidCount() => mAvoidCount++;

    /// <summary>Computes and keeps the points of a battle that was won.</summary>
    public int CalcScore(int stageId, int zuboCount, int zuboMission, int coinPer)
    {
        // At least 1. It goes on as an int to the kick points and as a float to the activities,
        // where fractions matter.
        var waves = WavesOf(stageId);
        log = "";
        CharacterRatioPoint = CharacterPoints(stageId);
        ZuboCountPoint = KickPoints(zuboCount, zuboMission, waves);
        CoinPoint = PointsOfStep(coinPercent, coinScore, coinPer);
        // Activities pay for each time they happened, feats once or not at all.
        ActivityPoint = Activities(waves).Sum(activity => activity.Points) + Feats().Where(feat => feat.IsDone).Sum(feat => feat.Points);
        // Nothing keeps the sum above 0, as continues count against it. HishScore is not compared
        // or changed here.
        return TotalScore = CharacterRatioPoint + ZuboCountPoint + CoinPoint + ActivityPoint;
    }

    /// <summary>
    /// Attributes outside the rock, paper, scissors circle count as equal and get the normal
    /// factor.
    /// </summary>
    float getAttributeRatio(AttributeType charaAttribute, AttributeType bossAttributeType) =>
        Advantage(charaAttribute, bossAttributeType) switch
        {
            > 0 => PositiveAttributeRatio,
            < 0 => NegativeAttributeRatio,
            _ => NormalAttributeRatio,
        };

    /// <summary>How much more or less an attack does, by the player's side or against it.</summary>
    public float GetAttributeAttackPower(bool player, AttributeType atkAttr, AttributeType defAttr, bool attributeBreak) =>
        (attributeBreak ? 1 : Advantage(atkAttr, defAttr)) switch
        {
            > 0 => player ? AttackPositiveAttributePower : DefPositiveAttributePower,
            < 0 => player ? AttackNegativeAttributePower : DefNegativeAttributePower,
            _ => player ? AttackNormalAttributePower : DefNormalAttributePower,
        };

    /// <summary>How the activity points come about, for the debug display.</summary>
    public string GetTotaleActivityLog()
    {
        // Works the points out anew from the present counts and the stage being played, instead of
        // showing the kept ActivityPoint.
        var text = new StringBuilder("Activity\n");
        var sum = 0;
        foreach (var (name, points) in Activities(WavesOf(QorBattleManager.Instance.nowStageID)))
        {
            text.Append($"{name}:{points}\n");
            sum += points;
        }
        foreach (var (name, isDone, points) in Feats())
        {
            // Shows only whether the feat is done; its points appear in the total alone.
            text.Append($"{name}:{isDone}\n");
            sum += isDone ? points : 0;
        }
        return text.Append($"Total:{sum}\n").ToString();
    }

    void AddLog(string label, string str) => log += $"{label}:{str}\n";

    /// <summary>
    /// Fills the table from this object; Recovery is the one that reads.
    /// </summary>
    public void Resume(JsonTable ht) => Exchange(new(ht, Writes: true));

    /// <summary>
    /// A key that the table lacks resets its value to 0 or false, even for the flags that start as
    /// true in a new battle.
    /// </summary>
    public void Recovery(JsonTable ht) => Exchange(new(ht, Writes: false));

    // Rock, paper, scissors: above 0 for the one that wins.
    static int Advantage(AttributeType one, AttributeType other) => (one, other) switch
    {
        (AttributeType.Goo, AttributeType.Choki) or (AttributeType.Choki, AttributeType.Par) or (AttributeType.Par, AttributeType.Goo) => 1,
        (AttributeType.Choki, AttributeType.Goo) or (AttributeType.Par, AttributeType.Choki) or (AttributeType.Goo, AttributeType.Par) => -1,
        _ => 0,
    };

    /// <summary>
    /// The waves serve as a divisor, so a stage with 0 in the table counts as one wave.
    /// </summary>
    static int WavesOf(int stage) => Math.Max(1, QorDataTableManager.Instance.GetIntFromLabel("stagedatas", stage, "max_wave"));

    /// <summary>
    /// Takes the first step that reaches the percentage, so the steps must ascend. With steps 20,
    /// 50, 100 and points 900, 500, 100, a value of 30 gives 500. A value beyond the last step, or
    /// a missing table, gives 0.
    /// </summary>
    static int PointsOfStep(List<int>? percents, List<int>? scores, int percent) =>
        percents?.FindIndex(step => step >= percent) is >= 0 and var k ? scores![k] : 0;

    int CharacterPoints(int stageId)
    {
        var tables = QorDataTableManager.Instance;
        var party = QorUserStatusManager.Instance.CharaInfo;
        var friend = QorDynamicStatusManager.Instance.BattleData.friendInfo;
        var stageType = tables.GetIntFromLabel("stagedatas", stageId, "stage_type_id");
        var boss = tables.GetIntFromLabel("stagedatas", stageId, "stage_boss_id");
        var bossAttribute = (AttributeType)tables.GetIntFromLabel("enemys", boss, "attribute_type");

        // Without a friend, or with one of level 0, the job is 0. Such an entry is still
        // calculated, with row 0 of the ratio table; only negative jobs are skipped.
        var friendJob = friend?.charaLevel > 0 ? friend.charaJob : 0;
        // A job other than 0 proves that there is a friend, which is why the flag can be read
        // without a null check.
        var friendShare = friendJob != 0 && !friend!.friendFlag ? noraCharacterRatio : friendCharacterRatio;
        var points = Points(party!.charaJob, playerCharacterRatio, isMember: false) + Points(friendJob, friendShare, isMember: false);
        foreach (var job in party.partyNpcIds)
            points += Points(job, 1, isMember: true);
        return points;

        int Points(int job, float share, bool isMember)
        {
            if (job < 0)
                return 0;
            // A type outside the table, also a negative one, gives 0 and with it no points for
            // this character.
            var stage = RatioOf(stageType, tables.GetIntFromLabel("character_ratio", job, "character_type"));
            var character = tables.GetFloatFromLabel("character_ratio", job, "character_ratio");
            // Job 0 has no attribute looked up and gets the factor for a weaker one.
            var attribute = job == 0 ? NegativeAttributeRatio : getAttributeRatio(AttributeOf(job, isMember), bossAttribute);
            // The cast cuts off fractions for each character separately. The small addend makes up
            // for float rounding: a product of 899.9999 still gives 900.
            return (int)(stage * character * attribute * share + 0.001f);
        }
    }

    // A member's weapon may have an element of its own.
    static AttributeType AttributeOf(int job, bool isMember)
    {
        // Only party members get this far with a weapon; the player's and the friend's characters
        // count with the attribute of their job. The same holds for a member without a weapon or
        // with one that yields no element.
        var rules = QorGenericFunction.Instance;
        if (isMember && QorUserStatusManager.Instance.GetNPCWeaponInfo(job) is { } weapon
            && rules.CanEquipElementWeapons(job, weapon.Weapon, out var element))
            return (AttributeType)element;
        return (AttributeType)rules.GetCharaAttributeID(job);
    }

    // Types that the tuning texts do not know give no points.
    float RatioOf(int stageType, int characterType) =>
        StageCharacterRatio is { } ratios && (uint)stageType < ratios.GetLength(0) && (uint)characterType < ratios.GetLength(1)
            ? ratios[stageType, characterType]
            : 0;

    int KickPoints(int kicks, int mission, int waves)
    {
        // A mission number below 1 means no limit, which earns the full points.
        if (mission < 1 || kicks <= mission)
            return zuboPerfectPoint;
        // Kicks left between the mission's number and what the waves allow: 6 * 3 - 10 = 8. The
        // lower bound of 1 prevents a division by 0 when the mission allows as many or more.
        var allowed = Math.Max(1, zuboWaveMul * waves - mission);
        // The excess as a percentage of that room, rounded down: 14 kicks with a mission of 10 and
        // room for 8 give 50. The cap at 100 keeps a large excess within a table whose last step
        // is 100.
        return PointsOfStep(zuboPercent, zuboScore, Math.Min((kicks - mission) * 100 / allowed, 100));
    }

    /// <summary>
    /// The waves come as a float, so that the division keeps its fraction until the final cast: 500
    /// points, 3 waves and 2 events give 333, where whole numbers would give 332.
    /// </summary>
    IEnumerable<(string Name, int Points)> Activities(float waves)
    {
        yield return ("NoTapNoHit", (int)(NoTapNoHitScore / waves * NoTapNoHitCount));
        yield return ("NoTapAddHit", (int)(NoTapAddHitScore / waves * NoTapAddHitCount));
        yield return ("WeakHit", (int)(WeakHitScore / waves * WeakHitCount));
        yield return ("CharacterDead", (int)(CharacterDeadScore / waves * CharacterDeadCount));
        // Not divided by the waves: a continue costs the same on a long stage.
        yield return ("Continue", ContinueCount * ContinueScore);
        yield return ("CriticalHit", (int)(mCriticalHitScore / waves * mCriticalHitCount));
        yield return ("Avoid", (int)(mAvoidScore / waves * mAvoidCount));
    }

    /// <summary>
    /// The flags are independent, so one tap skill can earn both the parallel and the all kill.
    /// </summary>
    IEnumerable<(string Name, bool IsDone, int Points)> Feats()
    {
        yield return ("TapSkillParallelKill", m_IsTapSkillParallelKill, m_TapSkillParallelKillScore);
        yield return ("TapSkillAllKill", m_IsTapSkillAllKill, m_TapSkillAllKillScore);
        // Using either of the two characters is enough to lose this feat.
        var isLeftToMembers = m_IsNoUsePlayerCharacter && m_IsNoUseFriendCharacter;
        yield return ("NoUsePlayerAndFriendCharacter", isLeftToMembers, m_NoUsePlayerAndFriendCharacterScore);
        yield return ("NoDamageStageClear", m_IsNoDamageStageClear, m_NoDamageStageClearScore);
    }

    /// <summary>
    /// The pass decides the direction, and the refs let one list serve both. The keys are part of
    /// the stored format: after renaming one, older snapshots would read as 0 or false there. The
    /// running tap skill's kill count and its switch are not stored, so Recovery leaves them as
    /// they are.
    /// </summary>
    void Exchange(SnapshotPass s)
    {
        s.Int("u_crp", ref CharacterRatioPoint);
        s.Int("u_kcp", ref ZuboCountPoint);
        s.Int("u_cp", ref CoinPoint);
        s.Int("u_ap", ref ActivityPoint);
        s.Int("u_ts", ref TotalScore);
        s.Int("u_hs", ref HishScore);
        s.Int("u_ntnhc", ref NoTapNoHitCount);
        s.Int("u_ntahc", ref NoTapAddHitCount);
        s.Int("u_whc", ref WeakHitCount);
        s.Int("u_cdc", ref CharacterDeadCount);
        s.Int("u_cc", ref ContinueCount);
        s.Int("u_chc", ref mCriticalHitCount);
        s.Int("u_ac", ref mAvoidCount);
        s.Flag("u_itspk", ref m_IsTapSkillParallelKill);
        s.Flag("u_itsak", ref m_IsTapSkillAllKill);
        s.Flag("u_inupc", ref m_IsNoUsePlayerCharacter);
        s.Flag("u_inufc", ref m_IsNoUseFriendCharacter);
        s.Flag("u_indsc", ref m_IsNoDamageStageClear);
    }
}

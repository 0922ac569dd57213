namespace Vantoria.Content.Skills;

/// <summary>Blows of bosses after which something worse can follow.</summary>
internal static class BossSkills
{
    public const string Snuffed = CommonSkills.Foes + ":Snuffed";

    /// <summary>A companion who has so little left goes out like a candle.</summary>
    const float Little = .2f;

    public static IEnumerable<Template> All =>
    [
        CommonSkills.Blow("Snuffed", "P_SE_Hit_Light_1", .075f, .25f, blow =>
        {
            blow.At<QorSkillDamageElement2>(0);
            blow.At<QorSkillHpPercentSpawnElement>(.1f, faint => faint.SpawnSkillList =
                [new() { limitHPRate = 1 }, new() { limitHPRate = Little, m_GenerateSkillName = CommonSkills.BlownOut }]);
        }),
    ];
}

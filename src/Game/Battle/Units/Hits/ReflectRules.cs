namespace Vantoria.Game.Battle.Units.Hits;

/// <summary>Calculates how much damage is reflected, from the reflecting unit's toughness and the attacker's distance.</summary>
sealed class ReflectRules
{
    /// <summary>Scale of whole numbers in tables.</summary>
    const float TABLE_VALUE_RATE = 0.0001f;

    const int REFLACT_RATE_ID = 800001402, DISTANCE_POINTS_ID = 800001403;

    static readonly TableView<ReflectRules> view = new("text_startup_data", _ => new());

    readonly float[] rates = Array.ConvertAll([2, 5, 8, 16, 20, 20, 20, 20], rate => rate * TABLE_VALUE_RATE);
    readonly List<(int Distance, float Factor)> steps = [];

    ReflectRules()
    {
        var given = Texts(REFLACT_RATE_ID);
        for (var i = 0; i < given.Length && i < rates.Length; i++)
        {
            if (int.TryParse(given[i], out var rate))
                rates[i] = rate * TABLE_VALUE_RATE;
        }

        var pairs = Texts(DISTANCE_POINTS_ID);
        if (pairs.Length == 0)
            Log.Error("テキストスタートアップテーブルにデータがありません");
        foreach (var pair in pairs)
        {
            if (pair.Split(':') is not [var from, var percent] || !int.TryParse(from, out var distance) || !int.TryParse(percent, out var factor))
            {
                Log.Error("数値でないデータが入力されています");
                break;
            }
            steps.Add((distance, factor * 0.01f));
        }
    }

    /// <param name="resistance">Resistance of the unit that reflects damage.</param>
    public static float RateOf(int resistance) => view.Get() is { } rules ? rules.rates[Math.Clamp(resistance, 0, rules.rates.Length - 1)] : 0;

    /// <summary>Factor by the gap between the two units: that of the last step that the gap has passed.</summary>
    public static float FactorAt(QorBattleController2 unit, QorBattleController2 assailant)
    {
        if (view.Get() is not { } rules)
            return 0;
        unit.GetTargetPointAndRadius(out var point, out var radius);
        assailant.GetTargetPointAndRadius(out var other, out var otherRadius);
        var distance = Math.Max(((other - point) with { X = 0 }).Length() - radius - otherRadius, 1);
        var factor = 0f;
        foreach (var step in rules.steps)
        {
            if (distance <= step.Distance)
                break;
            factor = step.Factor;
        }
        return factor;
    }

    static string[] Texts(int id) => QorDataTableManager.Instance.GetText(id) is { Length: > 0 } text ? text.Split('$') : [];
}

namespace Vantoria.Game.Battle.Hud;

/// <summary>Shows the damage of hits as numbers in the picture.</summary>
/// <remarks>
/// One widget draws all numbers and words there are: hundreds in a second need no objects, no tweens and no garbage. Its node lies at the middle
/// of the screen's lower edge and has the scale 1.
/// </remarks>
public partial class QorBattleDamageGUI : Widget
{
    /// <summary>Design units of a usual number, and how much larger critical ones are.</summary>
    const float Size = 32, CriticalSize = 1.6f;

    /// <summary>Seconds: a number pops up, rests and fades; before that it may count on.</summary>
    const float PopTime = 0.1f, SettleTime = 0.1f, RestTime = 0.75f, FadeTime = 0.4f, CountStart = 0.3f, CountTime = 0.4f;

    const float RiseTime = 0.5f, WordTime = 0.8f;

    /// <summary>How far letters overlap, in parts of their height: their rims are painted around them.</summary>
    const float Overlap = 0.13f;

    public Atlas? atlas;
    public Color goodDamageColor = Color.White, badDamageColor = Color.White;

    /// <summary>How far a number rises; bad ones sink.</summary>
    public float goodDamageMoveDistance = 50, badDamageMoveDistance = -50, usualMoveDistance = 24, coinMoveDistance = 90;

    // In the order in which they came: later ones lie over earlier ones.
    readonly List<Floating> all = [];

    readonly Dictionary<string, Piece> words = [];
    Piece[]? digits;

    // Asked once for each picture.
    bool isShort, isEnglish;

    // Only for the eye: the battle's chance must not change with what is shown.
    RandState shown = new(1);

    public enum DamageType
    {
        /// <summary>Taken by an enemy or a gimmick.</summary>
        EnemyDamage = 0,
        PlayerDamage = 1,
        Recovery = 2,
        Coin = 3,

        /// <summary>Taken by the party at the highest ranks.</summary>
        UltimatePlayerDamage = 4,
    }

    public enum AnimeType
    {
        None = 0,
        Coin = 1,
        Good = 2,
        Bad = 3,
    }

    internal int Count => all.Count;

    public override Texture? Texture => atlas.Alive()?.Texture;

    /// <summary>A painted piece: where it lies in the picture, and its width in parts of the height.</summary>
    readonly record struct Piece(Rect Uv, float Width);

    /// <summary>Where something is shown, in design units, and how large and how clear it is.</summary>
    internal readonly record struct Look(Vector2 Place, float Scale, float Alpha, long Number);

    /// <summary>A number or a word over a place in the world.</summary>
    internal struct Floating
    {
        public Vector3 World;
        public float Age;
        public DamageType Type;
        public AnimeType Anime;
        public bool Critical;
        public long From, To;

        /// <summary>Null for a number.</summary>
        public string? Word;

        /// <summary>Design units from the place, and radians.</summary>
        public Vector2 Offset;

        public float Tilt;
    }

    public void AddNumber(DamageType type, long damage, long attributeDamage, Vector3 world, bool critical, AnimeType anime)
    {
        const float nearby = 14, tilt = 0.1f;
        all.Add(new()
        {
            World = world,
            Type = type,
            Anime = anime,
            Critical = critical,
            From = Math.Max(damage - attributeDamage, 0),
            To = damage,
            Offset = new(shown.Range(-nearby, nearby), shown.Range(-nearby, nearby)),
            Tilt = type == DamageType.EnemyDamage ? shown.Range(-tilt, tilt) : 0,
        });
    }

    /// <param name="word">A painted word.</param>
    /// <param name="height">Over the place.</param>
    /// <param name="anime">Of the number that it belongs to: they rise together.</param>
    public void AddWord(string word, Vector3 world, float height, AnimeType anime = AnimeType.None, bool isLarge = false) =>
        all.Add(new() { World = world, Word = word, Offset = new(0, height), Anime = anime, Critical = isLarge });

    public void Clear()
    {
        all.Clear();
        MarkAsChanged();
    }

    protected override void LateStep()
    {
        if (all.Count == 0)
            return;
        var kept = 0;
        for (var i = 0; i < all.Count; i++)
        {
            var floating = all[i];
            floating.Age += Time.Frame;
            if (floating.Age < LifeOf(floating))
                all[kept++] = floating;
        }
        all.RemoveRange(kept, all.Count - kept);
        MarkAsChanged();
    }

    protected override void OnFill(List<Vector3> verts, List<Vector2> uvs, List<Color32> cols)
    {
        if (all.Count == 0 || atlas == null || QorBattleManager.Instance.Alive()?.battleCameraScr.Alive()?.nowCamera.Alive() is not { } camera)
            return;
        (isShort, isEnglish) = (IsShort, IsEnglish);
        digits ??= FindDigits();
        var view = new HudView(camera);
        foreach (ref readonly var floating in System.Runtime.InteropServices.CollectionsMarshal.AsSpan(all))
        {
            var place = view.Place(camera.WorldToViewport(floating.World));
            var look = LookOf(floating, new(place.X, place.Y));
            var pen = new Pen(look, floating.Tilt, ColorOf(floating, look.Alpha), verts, uvs, cols);
            if (floating.Word is { } word)
                pen.Draw(WordOf(word));
            else
                DrawNumber(pen, floating.Type, look.Number);
        }
    }

    static float LifeOf(in Floating floating) => floating.Word != null ? WordTime : PopTime + SettleTime + RestTime + FadeTime;

    static float Eased(float part) => 1 - (1 - part) * (1 - part);

    /// <summary>How it looks at its age.</summary>
    internal Look LookOf(in Floating floating, Vector2 place)
    {
        var age = floating.Age;
        var size = Size * (floating.Critical ? CriticalSize : 1);
        // From small to a little too large, and back.
        size *= age < PopTime ? Maths.Lerp(0.4f, 1.3f, Eased(age / PopTime)) : Maths.Lerp(1.3f, 1, (age - PopTime) / SettleTime);
        var rise = floating switch
        {
            { Type: DamageType.Coin } => coinMoveDistance,
            { Anime: AnimeType.Good } => goodDamageMoveDistance,
            { Anime: AnimeType.Bad } => badDamageMoveDistance,
            _ => usualMoveDistance,
        };
        place += floating.Offset + new Vector2(0, rise * Eased(Math.Min(age / RiseTime, 1)));
        var alpha = Math.Clamp((LifeOf(floating) - age) / FadeTime, 0, 1);
        var counted = Math.Clamp((age - CountStart) / CountTime, 0, 1);
        var number = counted >= 1 ? floating.To : floating.From + (long)(counted * (double)(floating.To - floating.From));
        return new(place, size, alpha, number);
    }

    Color ColorOf(in Floating floating, float alpha)
    {
        if (floating.Word != null || floating.Type != DamageType.EnemyDamage || floating.Anime is not (AnimeType.Good or AnimeType.Bad))
            return new(1, 1, 1, alpha);
        var target = floating.Anime == AnimeType.Good ? goodDamageColor : badDamageColor;
        return Maths.Lerp(Color.White, target, floating.Age / RiseTime) with { A = alpha };
    }
}

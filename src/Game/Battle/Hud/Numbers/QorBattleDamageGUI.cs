namespace Vantoria.Game.Battle.Hud.Numbers;

/// <summary>Shows the damage of hits as numbers in the picture.</summary>
/// <remarks>
/// One widget draws all numbers and words there are: hundreds in a second need no objects, no tweens and no garbage. Its node lies at the middle
/// of the screen's lower edge and has the scale 1.
/// </remarks>
public partial class QorBattleDamageGUI : Widget
{
    /// <summary>Heights in design units: of words and of damage to the party, and of the smallest and the largest damage to enemies.</summary>
    const float Size = 32, SmallSize = 24, LargeSize = 58;

    /// <summary>How much larger critical numbers are, and their words in heights of the number.</summary>
    const float CriticalSize = 1.3f, WordPart = 0.62f;

    /// <summary>Design units between a number and the edge of the screen.</summary>
    const float BesideEdge = 14;

    /// <summary>Size from which a number is golden.</summary>
    const float GoldenSize = 40;

    /// <summary>Seconds: a number pops up, rests and fades; before that it may count on. Large ones are read longer.</summary>
    const float PopTime = 0.2f, ShortRest = 0.45f, LongRest = 0.95f, FadeTime = 0.3f, CountStart = 0.3f, CountTime = 0.4f;

    /// <summary>Seconds after which a number makes way for the next blow, and within which several belong to one.</summary>
    const float Read = 0.45f, OneBlow = 0.12f;

    const float RiseTime = 0.5f;

    // Overshoots and settles.
    static readonly Curve pop = Curve.Of((0, 0.2f), (0.05f, 1.45f), (0.1f, 0.88f), (0.15f, 1.07f), (PopTime, 1));

    /// <summary>How far letters overlap, in parts of their height: their rims are painted around them.</summary>
    const float Overlap = 0.13f;

    public Atlas? atlas;
    public Color goodDamageColor = Color.White, badDamageColor = Color.White;

    /// <summary>Distance by which a number rises; negative ones sink.</summary>
    public float goodDamageMoveDistance = 50, badDamageMoveDistance = -50, usualMoveDistance = 24, coinMoveDistance = 90;

    // In the order in which they came: later ones lie over earlier ones.
    readonly List<Floating> all = [];

    readonly Dictionary<string, Piece> words = [];
    Piece[]? digits;

    // Asked once for each picture.
    bool isShort;
    Tongue tongue = Tongue.Of(LanguageType.NONE);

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

    /// <summary>Draws in the same place: neither covers what the other shows.</summary>
    internal QorBattleDamageGUI? Beside { get; set; }

    public override Texture? Texture => atlas.Alive()?.Texture;

    /// <summary>A painted piece: where it lies in the picture, and its width in parts of the height.</summary>
    readonly record struct Piece(Rect Uv, float Width);

    /// <summary>A number as it is drawn in this frame: position in design units, size and alpha.</summary>
    internal readonly record struct Look(Vector2 Place, float Scale, float Alpha, long Number);

    /// <summary>A number or a word over a place in the world.</summary>
    internal struct Floating
    {
        public Vector3 World;

        /// <summary>Seconds since it came, and after which it is gone.</summary>
        public float Age, Life;

        public DamageType Type;
        public AnimeType Anime;
        public bool Critical, IsBump;
        public long From, To;

        /// <summary>Null for a number.</summary>
        public string? Word;

        /// <summary>Design units from the place, and radians.</summary>
        public Vector2 Offset;

        /// <summary>Design units.</summary>
        public float Height;

        public float Tilt;
    }

    /// <param name="share">Of the struck unit's hit points: the number is as large.</param>
    /// <param name="struck">Whose number it is, when that has to be told from its neighbours'.</param>
    internal Floating AddNumber(DamageType type, long damage, long attributeDamage, Vector3 world, bool critical, AnimeType anime, float share = 0,
        QorBattleController2? struck = null)
    {
        const float nearby = 5, tilt = 0.1f;
        var isBump = damage < BelowBump && !critical && type is not (DamageType.Recovery or DamageType.Coin);
        if (isBump && AddToBump(type, damage, world) is { } sum)
            return sum;
        var height = type switch
        {
            DamageType.EnemyDamage => Maths.Lerp(SmallSize, LargeSize, MathF.Sqrt(share)),
            DamageType.Coin => SmallSize,
            _ => Size,
        } * (critical ? CriticalSize : 1);
        var number = new Floating
        {
            World = world,
            Type = type,
            // The attribute's advantage is shown only for hits on enemies, where the player chooses the target.
            Anime = type is DamageType.PlayerDamage or DamageType.Recovery ? AnimeType.None : anime,
            Critical = critical,
            IsBump = isBump,
            From = Math.Max(damage - attributeDamage, 0),
            To = damage,
            Height = height,
            Offset = new(Rand.Aside.Range(-nearby, nearby), 0),
            Tilt = type == DamageType.EnemyDamage ? Rand.Aside.Range(-tilt, tilt) : 0,
        };
        number.Life = LifeOf(number.Height);
        number.World.Y -= TooHigh(number);
        number.Offset.X += ColumnOf(struck, number);
        number.Offset.Y = RoomAbove(number);
        all.Add(number);
        return number;
    }

    /// <summary>Hits that follow each other closely share one word: a pile of them can't be read.</summary>
    /// <param name="word">A painted word.</param>
    /// <param name="height">Over the place.</param>
    /// <param name="anime">Of the number that it belongs to: they rise together.</param>
    public void AddWord(string word, Vector3 world, float height, AnimeType anime = AnimeType.None, bool isLarge = false)
    {
        const float nearby = 2.5f;
        if (all.Exists(other => other.Word == word && other.Age < PopTime + ShortRest && Vector3.Distance(other.World, world) < nearby))
            return;
        var added = new Floating
        {
            World = world,
            Word = word,
            Offset = new(0, height),
            Anime = anime,
            Height = Size * (isLarge ? CriticalSize : 1),
            Life = LifeOf(SmallSize),
        };
        // Below a number is room for one.
        if (height >= 0)
            added.Offset.Y += RoomAbove(added);
        all.Add(added);
    }

    /// <summary>Above a number, as long as that is there.</summary>
    internal void AddWord(string word, in Floating number) => all.Add(number with
    {
        Word = word,
        Height = number.Height * WordPart,
        Offset = number.Offset + new Vector2(0, number.Height * 0.8f),
    });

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
            // Numbers come at once, also while the blow makes all else stand still.
            floating.Age += Time.SteadyFrame;
            if (floating.Age < floating.Life)
                all[kept++] = floating;
        }
        all.RemoveRange(kept, all.Count - kept);
        MarkAsChanged();
    }

    protected override void OnFill(List<Vector3> verts, List<Vector2> uvs, List<Color32> cols)
    {
        if (all.Count == 0 || atlas == null || QorBattleManager.Instance.Alive()?.battleCameraScr.Alive()?.nowCamera.Alive() is not { } camera)
            return;
        (isShort, tongue) = (IsShort, QorDataTableManager.Tongue);
        digits ??= FindDigits();
        var view = new HudView(camera);
        foreach (ref readonly var floating in System.Runtime.InteropServices.CollectionsMarshal.AsSpan(all))
        {
            var place = view.Place(camera.WorldToViewport(floating.World));
            // Whoever is knocked against the wall stands at the edge of the screen. Numbers of those far outside stay with them, unseen.
            var half = HalfWidthOf(floating);
            var seen = Math.Max(view.HalfWidth - half - BesideEdge, 0);
            var x = place.X + floating.Offset.X;
            var inwards = Math.Clamp(x, -seen, seen) - x;
            if (MathF.Abs(inwards) > 2 * half + BesideEdge)
                inwards = 0;
            var look = LookOf(floating, new(place.X + inwards, place.Y));
            var pen = new Pen(look, floating.Tilt, ColorOf(floating, look.Alpha), verts, uvs, cols);
            if (floating.Word is { } word)
                pen.Draw(WordOf(word));
            else
                DrawNumber(pen, floating, look.Number);
        }
    }

    static float LifeOf(float height) => PopTime + FadeTime + Maths.Lerp(ShortRest, LongRest, (height - SmallSize) / (LargeSize - SmallSize));

    /// <summary>A blow falls: the numbers of those before it would be taken for its own.</summary>
    internal void MakeWay()
    {
        foreach (ref var other in System.Runtime.InteropServices.CollectionsMarshal.AsSpan(all))
        {
            if (other.Age < OneBlow || other.Type == DamageType.Coin)
                continue;
            var read = other.From == other.To ? Read : CountStart + CountTime;
            other.Life = MathF.Min(other.Life, MathF.Max(other.Age, read) + FadeTime);
        }
    }

    /// <summary>Whether a number is drawn in gold. A hit with a weak attribute is not: its colour would be lost.</summary>
    static bool IsGolden(in Floating floating) =>
        floating.Type == DamageType.EnemyDamage && floating.Height >= GoldenSize && floating.Anime != AnimeType.Bad;

    static float Eased(float part) => 1 - (1 - part) * (1 - part);

    /// <summary>Position, scale and alpha at the number's age.</summary>
    internal Look LookOf(in Floating floating, Vector2 place)
    {
        var age = floating.Age;
        var size = floating.Height * pop.At(Math.Min(age, PopTime));
        place += floating.Offset + new Vector2(0, RiseOf(floating) * Eased(Math.Min(age / RiseTime, 1)));
        var alpha = Math.Clamp((floating.Life - age) / FadeTime, 0, 1);
        var counted = Math.Clamp((age - CountStart) / CountTime, 0, 1);
        var number = counted >= 1 ? floating.To : floating.From + (long)(counted * (double)(floating.To - floating.From));
        return new(place, size, alpha, number);
    }

    float RiseOf(in Floating floating) => floating switch
    {
        { Type: DamageType.Coin } => coinMoveDistance,
        { Anime: AnimeType.Good } => goodDamageMoveDistance,
        { Anime: AnimeType.Bad } => badDamageMoveDistance,
        _ => usualMoveDistance,
    };

    Color ColorOf(in Floating floating, float alpha)
    {
        if (floating.Word != null || floating.Type != DamageType.EnemyDamage || floating.Anime is not (AnimeType.Good or AnimeType.Bad))
            return new(1, 1, 1, alpha);
        var target = floating.Anime == AnimeType.Good ? goodDamageColor : badDamageColor;
        return Maths.Lerp(Color.White, target, floating.Age / RiseTime) with { A = alpha };
    }
}

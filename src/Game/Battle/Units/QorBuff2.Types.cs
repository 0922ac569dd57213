using System.Globalization;

namespace Vantoria.Game.Battle.Units;

// What holds for all effects of a type.
public partial class QorBuff2
{
    static readonly TypeData unknownType = new();
    static TypeData[] typeDatas = [];

    /// <summary>How a further effect of the type changes the turns that are left.</summary>
    enum TurnStacking
    {
        Replace = 0,
        Add = 1,
    }

    /// <summary>How a further effect of the type changes the strength.</summary>
    enum ValueStacking
    {
        Replace = 0,
        Add = 1,
        Multiply = 2,
        Highest = 3,
        Lowest = 4,
    }

    public bool isNotResetAtDead => Data.NoDeadReset;

    public bool isNotResetAtContinue => Data.NoContinueReset;

    TypeData Data => DataOf(buffType);

    /// <summary>Reads the types; once, when the tables are loaded.</summary>
    public static void InitializeStatic()
    {
        if (QorDataTableManager.Instance.Alive()?.GetTableData("mst_buff_datas") is not { dataCount: > 0 } table)
            return;

        typeDatas = new TypeData[table.dataCount];
        for (int row = 0; row < typeDatas.Length; row++)
            try
            {
                typeDatas[row] = new(table, row);
            }
            catch (FormatException damaged)
            {
                typeDatas[row] = unknownType;
                QorLogManager.Instance.Alive()?.LogError("QorBuff2->InitializeStatic Message->" + damaged.Message);
            }
    }

    public static bool IsGoodBuff(BuffType buffType) => DataOf(buffType).Feature > 0;

    public static bool IsBadBuff(BuffType buffType) => DataOf(buffType).Feature < 0;

    /// <summary>0 for none.</summary>
    public static int GetMaxLimitValue(BuffType buffType) => DataOf(buffType).ValueMaxLimit;

    /// <summary>The unit is invincible.</summary>
    public bool GetMuteki() => Data.Muteki;

    public bool IsContinueWave() => Data.ContinueWave;

    public AttributeType GetAttributeType() =>
        QorBattleManager.Instance.Alive()?.IsAttributeBattle() == true ? Data.Attribute : AttributeType.None;

    /// <summary>Of a type without a row all is zero.</summary>
    internal static TypeData DataOf(BuffType buffType) => (uint)buffType < (uint)typeDatas.Length ? typeDatas[(int)buffType] : unknownType;

    /// <summary>A row of the table of effects. The row's place is the type's number.</summary>
    internal sealed class TypeData
    {
        /// <summary>Above 0 for a good effect, below 0 for a bad one.</summary>
        public readonly int Feature;

        /// <summary>Repeats that an attack takes away.</summary>
        public readonly int AttackBreak;

        public readonly int MaxRepeat;

        /// <summary>Repeats that one unit can give; 0 for any number.</summary>
        public readonly int MaxRepeatPerHead;

        public readonly int RestTurn;
        public readonly int RestTurnType;
        public readonly bool NoDeadReset, NoContinueReset;
        public readonly int Priority;
        public readonly bool Muteki;
        public readonly int ValueType;

        /// <summary>0 for none.</summary>
        public readonly int ValueMaxLimit;

        public readonly LossType Loss;

        /// <summary>Seconds in which the unit takes on the colours; 0 for a type without.</summary>
        public readonly float ColorTime;

        public readonly Color ColorA, ColorB;

        /// <summary>The model's setting that the colours go to.</summary>
        public readonly string ColorName = "";

        public readonly bool ContinueWave;
        public readonly AttributeType Attribute;

        internal TypeData() { }

        internal TypeData(QorTableData table, int row)
        {
            Feature = Int("buff_feature");
            AttackBreak = Int("attack_break");
            MaxRepeat = Int("max_repeat");
            MaxRepeatPerHead = Int("max_repeat_per_head");
            RestTurn = Int("rest_turn");
            RestTurnType = Int("rest_turn_type");
            NoDeadReset = Int("no_dead_reset") == 1;
            NoContinueReset = Int("no_continue_reset") == 1;
            Priority = Int("priority");
            Muteki = Int("muteki") == 1;
            ValueType = Int("buff_value_type");
            ValueMaxLimit = Int("buff_value_max_limit");
            Loss = (LossType)Int("loss_type");
            ColorTime = Int("is_buff_color") / 100f;
            ColorA = Colour("buff_color_a");
            ColorB = Colour("buff_color_b");
            ColorName = table.GetStringFromIndex(row, "buff_color_name") is { } name and not "-" ? name : "";
            ContinueWave = Int("continue_wave") != 0;
            Attribute = (AttributeType)Int("attribute_type");

            int Int(string column) => table.GetIntFromIndex(row, column);

            Color Colour(string column)
            {
                uint argb = uint.Parse(table.GetStringFromIndex(row, column) ?? "", NumberStyles.HexNumber, CultureInfo.InvariantCulture);
                return new(Share(argb >> 16), Share(argb >> 8), Share(argb), Share(argb >> 24));
            }

            static float Share(uint bits) => (byte)bits / 255f;
        }
    }
}

using System.Globalization;

namespace Vantoria.Game.Battle.Units.Effects;

// Rules for all effects of a type.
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

    public bool isNotResetAtDead => Data.noDeadReset;

    public bool isNotResetAtContinue => Data.noContinueReset;

    TypeData Data => DataOf(buffType);

    /// <summary>Reads the types; once, when the tables are loaded.</summary>
    public static void InitializeStatic()
    {
        if (QorDataTableManager.Instance.Alive()?.GetTableData("mst_buff_datas") is not { dataCount: > 0 } table)
            return;

        typeDatas = new TypeData[table.dataCount];
        for (var row = 0; row < typeDatas.Length; row++)
        {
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
    }

    public static bool IsGoodBuff(BuffType buffType) => DataOf(buffType).buffFeature > 0;

    public static bool IsBadBuff(BuffType buffType) => DataOf(buffType).buffFeature < 0;

    /// <summary>0 for none.</summary>
    public static int GetMaxLimitValue(BuffType buffType) => DataOf(buffType).buffValueMaxLmit;

    /// <summary>The unit is invincible.</summary>
    public bool GetMuteki() => Data.mutekis;

    public bool IsContinueWave() => Data.continueWave;

    public AttributeType GetAttributeType() =>
        QorBattleManager.Instance.Alive()?.IsAttributeBattle() == true ? Data.attributeType : AttributeType.None;

    /// <summary>Data of an effect type; all zero for a type without a row.</summary>
    internal static TypeData DataOf(BuffType buffType) => (uint)buffType < (uint)typeDatas.Length ? typeDatas[(int)buffType] : unknownType;

    /// <summary>A row of the table of effects. The row's place is the type's number.</summary>
    internal sealed class TypeData
    {
        /// <summary>Above 0 for a good effect, below 0 for a bad one.</summary>
        public readonly int buffFeature;

        /// <summary>Repeats that an attack takes away.</summary>
        public readonly int attackBraks;

        public readonly int maxRepeats;

        /// <summary>Repeats that one unit can give; 0 for any number.</summary>
        public readonly int maxRepeatsPerHead;

        public readonly int restTurns;
        public readonly int restTurnsType;
        public readonly bool noDeadReset, noContinueReset;
        public readonly int prioritys;
        public readonly bool mutekis;
        public readonly int buffValueTypes;

        /// <summary>0 for none.</summary>
        public readonly int buffValueMaxLmit;

        public readonly LossType lossType;

        /// <summary>Seconds in which the unit takes on the colours; 0 for a type without.</summary>
        public readonly float isBuffColor;

        public readonly Color buffColorA, buffColorB;

        /// <summary>The model's setting that the colours go to.</summary>
        public readonly string buffColorName = "";

        public readonly bool continueWave;
        public readonly AttributeType attributeType;

        internal TypeData() { }

        internal TypeData(QorTableData table, int row)
        {
            buffFeature = Int("buff_feature");
            attackBraks = Int("attack_break");
            maxRepeats = Int("max_repeat");
            maxRepeatsPerHead = Int("max_repeat_per_head");
            restTurns = Int("rest_turn");
            restTurnsType = Int("rest_turn_type");
            noDeadReset = Int("no_dead_reset") == 1;
            noContinueReset = Int("no_continue_reset") == 1;
            prioritys = Int("priority");
            mutekis = Int("muteki") == 1;
            buffValueTypes = Int("buff_value_type");
            buffValueMaxLmit = Int("buff_value_max_limit");
            lossType = (LossType)Int("loss_type");
            isBuffColor = Int("is_buff_color") / 100f;
            buffColorA = Colour("buff_color_a");
            buffColorB = Colour("buff_color_b");
            buffColorName = table.GetStringFromIndex(row, "buff_color_name") is { } name and not "-" ? name : "";
            continueWave = Int("continue_wave") != 0;
            attributeType = (AttributeType)Int("attribute_type");

            int Int(string column) => table.GetIntFromIndex(row, column);

            Color Colour(string column)
            {
                var argb = uint.Parse(table.GetStringFromIndex(row, column) ?? "", NumberStyles.HexNumber, CultureInfo.InvariantCulture);
                return new(Share(argb >> 16), Share(argb >> 8), Share(argb), Share(argb >> 24));
            }

            static float Share(uint bits) => (byte)bits / 255f;
        }
    }
}

namespace Vantoria.Game.Ui.Icons;

/// <summary>The traits of a member, in a column or in rows. Its owner gives the icons back before it goes.</summary>
public partial class QorCharacteristicInfo : Component
{
    const int PerRow = 3;

    public int MaxAbilityNum = 6, MaxPlusAbilityNum = 3;

    /// <summary>Icons that there is room for.</summary>
    public int Places = 6;

    /// <summary>Place of the first icon; those before it belong to another list.</summary>
    internal int First;

    /// <summary>Counts the traits without an icon.</summary>
    public Label? Further;

    /// <summary>Distance between the id ranges of row families in the tables.</summary>
    public int IDCoefficient = 10_000_000;

    /// <summary>Steps of the column, and of the rows.</summary>
    public int yInterval = 48, trXInterval = 125, trYInterval = -46;

    internal List<QorCharacteristicIcon> QorCharacteristicIconScriptList = [];

    LIST_TYPE ListType;
    internal int JobID, WeaponID;
    List<int> AbilityIDList = [];
    List<SceneObject> CharacteristicIconList = [];

    /// <summary>Copies that open each of the traits.</summary>
    List<int> PlusList = [];

    public enum LIST_TYPE
    {
        Vertical = 0,

        /// <summary>Three side by side.</summary>
        TwoRows = 1,
    }

    /// <summary>The family of a member's row.</summary>
    public enum EQUIP_TYPE
    {
        DEFAULT = 1,
        SPECIAL_EQUIP = 2,
    }

    /// <param name="state">The icons can be held down.</param>
    public void CreateCharacteristicInfo(int jobID, int weaponID, bool isPlayer, bool state, bool isFriend, bool isRanking) =>
        CreateCharacteristicInfo(jobID, weaponID, LIST_TYPE.Vertical, isPlayer, state, isFriend, isRanking);

    public void CreateCharacteristicInfo(int jobID, int weaponID, LIST_TYPE type, bool isPlayer, bool state, bool isFriend, bool isRanking)
    {
        (ListType, JobID, WeaponID) = (type, jobID, weaponID);
        CreateCharacteristicIcon(CreateCharacteristicDataID(isPlayer), state, isPlayer, isFriend, isRanking);
    }

    /// <summary>Creates the traits of a member with the weapon that it has at its level.</summary>
    public void CreateCharacteristicInfo(int jobID, bool state) => CreateCharacteristicInfo(jobID,
        Rules.GetNPCWeapon(jobID, User.GetItemInfo(jobID)?.itemLevel ?? 1), isPlayer: false, state, isFriend: false, isRanking: false);

    /// <param name="isDisablePlusVew">Locked traits leave their place empty.</param>
    public void CreateCharacteristicInfoPlus(int jobID, int weaponID, bool isPlayer, bool state, bool isFriend, bool isRanking,
        bool isDisablePlusVew) =>
            CreateCharacteristicInfoPlus(jobID, weaponID, LIST_TYPE.Vertical, isPlayer, state, isFriend, isRanking, isDisablePlusVew);

    public void CreateCharacteristicInfoPlus(int jobID, int weaponID, LIST_TYPE type, bool isPlayer, bool state, bool isFriend, bool isRanking,
        bool isDisablePlusVew)
    {
        (ListType, JobID, WeaponID) = (type, jobID, weaponID);
        CreateCharacteristicIconPlus(state, isRanking, isDisablePlusVew);
    }

    Vector3 CreatePosition(int index) => ListType switch
    {
        LIST_TYPE.Vertical => new(0, -index * yInterval, 0),
        LIST_TYPE.TwoRows => new(trXInterval * (index % PerRow), trYInterval * (index / PerRow), 0),
        _ => default,
    };

    public void RecycleCharacteristicIcon()
    {
        var pool = QorCharacteristicIconPoolManager.Instance.Alive();
        foreach (var icon in CharacteristicIconList)
        {
            if (pool != null)
                pool.RecycleCharacteristicIcon(icon);
            else
                Destroy(icon);
        }
        CharacteristicIconList.Clear();
        QorCharacteristicIconScriptList.Clear();
        Further.Alive()?.Text = "";
    }

    public void FoecrDeleateCharacteristicInfoText()
    {
        foreach (var icon in QorCharacteristicIconScriptList)
            icon.FoecrDeleateCharacteristicInfoText();
    }
}

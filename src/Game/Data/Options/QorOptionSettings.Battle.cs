/*
 * Keeps the player's display choices for battle, each as an int field with a getter, a setter and
 * a private loader. A setter assigns the field and passes the same value to Store in one
 * expression, so the two stay together; the loader reads it back with a default. The key is the
 * field's own name, spelling included, so renaming a field changes the key and leaves the saved
 * choice unread.
 */
namespace Vantoria.Game.Data.Options;

// Options for the display of a battle.
public partial class QorOptionSettings
{
    /// <summary>Battles begin with the camera far out.</summary>
    int CameraOut;

    /// <summary>
    /// Any positive number counts as on; zero and negative numbers are off.
    /// </summary>
    public bool GetOptionCameraOut() => CameraOut > 0;

    public void SetOptionCameraOutSystem(int systemCameraOut) => Store(nameof(CameraOut), CameraOut = systemCameraOut);

    void LoadOptionCameraOut() => CameraOut = Stored(nameof(CameraOut), 0);

    int BattleDamageSimple;

    public bool GetOptionBattleDamageSimple() => BattleDamageSimple > 0;

    public void SetOptionBattleDamageSimple(int systemBattleDamageSimple) =>
        Store(nameof(BattleDamageSimple), BattleDamageSimple = systemBattleDamageSimple);

    void LoadOptionBattleDamageSimple() => BattleDamageSimple = Stored(nameof(BattleDamageSimple), 0);

    int TicketGuideDisply = 1;

    public bool GetOptionTicketGuideDisply() => TicketGuideDisply > 0;

    public void SetOptionTicketGuideDisply(int systemTicketGuideDisply) =>
        Store(nameof(TicketGuideDisply), TicketGuideDisply = systemTicketGuideDisply);

    /// <summary>
    /// The default 1 equals the field's initial value, so the guide reads as on before loading too.
    /// </summary>
    void LoadOptionTicketGuideDisply() => TicketGuideDisply = Stored(nameof(TicketGuideDisply), 1);

    int SSSBonusCheckDialogDisply = 1;

    public bool GetOptionSSSBonusCheckDialogDisply() => SSSBonusCheckDialogDisply > 0;

    public void SetOptionSSSBonusCheckDialogDisply(int systemDisply) =>
        Store(nameof(SSSBonusCheckDialogDisply), SSSBonusCheckDialogDisply = systemDisply);

    void LoadOptionSSSBonusCheckDialogDisply() => SSSBonusCheckDialogDisply = Stored(nameof(SSSBonusCheckDialogDisply), 1);

    int RetryButtonDisply = 1;

    public bool GetOptionRetryButtonDisply() => RetryButtonDisply > 0;

    public void SetOptionRetryButtonDisply(int systemDisply) => Store(nameof(RetryButtonDisply), RetryButtonDisply = systemDisply);

    void LoadOptionRetryButtonDisply() => RetryButtonDisply = Stored(nameof(RetryButtonDisply), 1);
}

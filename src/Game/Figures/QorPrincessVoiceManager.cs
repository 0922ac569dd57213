/*
 * Keeps the princess's loaded voices and plays them through the sound manager. PlayVoice with a
 * type picks the method for that moment. Voices of the kick and of the player's own dress are then
 * looked up by object name in id2src, while the friend's and the two for eight-star dresses use
 * source fields directly. Both ways end in Play, which stays silent if the object, the source or
 * the sound manager is missing. The loaders fill all of this, so a voice has to be loaded before
 * it can be heard.
 */
namespace Vantoria.Game.Figures;

/// <summary>Speaks for the princess: at the kick, in battle, and when a dress of eight stars is won or put on.</summary>
public partial class QorPrincessVoiceManager : Component
{
    /// <summary>
    /// Sources by the names in objectName, for slots 0 to 8 only. It is emptied when the dress
    /// changes, and the kick's source is then entered again.
    /// </summary>
    internal Dictionary<string, AudioSource> id2src = [];

    /// <summary>Of the voice that a slot plays: the name of its object, under which its source is found.</summary>
    readonly string[] objectName =
    [
        "KickButtonVoice", "BattleStartVoice", "ShotVoice_0", "ShotVoice_1", "ShotVoice_2", "BattleWinVoice", "BattleLoseVoice",
        "BattleContinueVoice", "PrincessSkillVoice", "FriendPrincessSkillVoice", "GetStar8DressVoice", "EquipStar8DressVoice",
    ];

    SceneObject? KickButtonVoice, BattleStartVoice, BattleWinVoice, BattleLoseVoice, BattleContinueVoice, PrincessSkillVoice,
        FriendPrincessSkillVoice, GetStar8DressVoice, EquipStar8DressVoice;

    /// <summary>
    /// Holds only the shouts that were loaded, so its length runs from 0 to 3.
    /// </summary>
    List<SceneObject> ShotVoice = [];
    /// <summary>
    /// Kept apart from id2src, so these voices outlast a change of the player's dress.
    /// </summary>
    AudioSource? FriendPrincessSkillAS, GetStar8DressAS, EquipStar8DressAS;

    static QorPrincessVoiceManager? instance;

    /// <summary>
    /// These numbers are not slots. SHOT stands for three slots, so later values lag by two:
    /// BATTLE_WIN is 3 but its slot is 5.
    /// </summary>
    public enum VOICE_TYPE
    {
        KCIK_BUTTON = 0,
        BATTLE_START = 1,
        SHOT = 2,
        BATTLE_WIN = 3,
        BATTLE_LOSE = 4,
        BATTLE_CONTINUE = 5,
        PRINCESS_SKILL = 6,
        FRIEND_PRINCESS_SKILL = 7,
    }

    public static QorPrincessVoiceManager Instance => Objects.Only(ref instance);

    public void PlayVoice(VOICE_TYPE type, float vol, float pitch)
    {
        // A value without a case plays nothing. The voices for eight-star dresses have no type and
        // are called by their own methods.
        switch (type)
        {
            case VOICE_TYPE.KCIK_BUTTON:
                PlayKickButtonVoice(vol, pitch);
                break;
            case VOICE_TYPE.BATTLE_START:
                PlayBattleStartVoice(vol, pitch);
                break;
            case VOICE_TYPE.SHOT:
                PlayShotVoice(vol, pitch);
                break;
            case VOICE_TYPE.BATTLE_WIN:
                PlayBattleWinVoice(vol, pitch);
                break;
            case VOICE_TYPE.BATTLE_LOSE:
                PlayBattleLoseVoice(vol, pitch);
                break;
            case VOICE_TYPE.BATTLE_CONTINUE:
                PlayBattleContinueVoice(vol, pitch);
                break;
            case VOICE_TYPE.PRINCESS_SKILL:
                PlayPrincessSkillVoice(vol, pitch);
                break;
            case VOICE_TYPE.FRIEND_PRINCESS_SKILL:
                PlayFriendPrincessSkillVoice(vol, pitch);
                break;
        }
    }

    /// <summary>Silent when the voice has not been loaded.</summary>
    public void PlayVoice(SceneObject? obj, string keyName, float vol, float pitch)
    {
        // Here keyName is the name of a voice object; it hides the field of that name, which holds
        // table columns.
        if (id2src.TryGetValue(keyName, out var source))
            Play(obj, source, vol, pitch);
    }

    /// <summary>
    /// The text must equal the entry in objectName under which Keep stored the source; otherwise
    /// the voice is silent. The same holds for the methods below that pass a name.
    /// </summary>
    public void PlayKickButtonVoice(float vol, float pitch) => PlayVoice(KickButtonVoice, "KickButtonVoice", vol, pitch);

    public void PlayBattleStartVoice(float vol, float pitch) => PlayVoice(BattleStartVoice, "BattleStartVoice", vol, pitch);

    public void PlayBattleWinVoice(float vol, float pitch) => PlayVoice(BattleWinVoice, "BattleWinVoice", vol, pitch);

    public void PlayBattleLoseVoice(float vol, float pitch) => PlayVoice(BattleLoseVoice, "BattleLoseVoice", vol, pitch);

    public void PlayBattleContinueVoice(float vol, float pitch) => PlayVoice(BattleContinueVoice, "BattleContinueVoice", vol, pitch);

    public void PlayPrincessSkillVoice(float vol, float pitch) => PlayVoice(PrincessSkillVoice, "PrincessSkillVoice", vol, pitch);

    public void PlayFriendPrincessSkillVoice(float vol, float pitch) => Play(FriendPrincessSkillVoice, FriendPrincessSkillAS, vol, pitch);

    public void PlayGetStar8DressVoice(float vol, float pitch) => Play(GetStar8DressVoice, GetStar8DressAS, vol, pitch);

    public void PlayEquipStar8DressVoice(float vol, float pitch) => Play(EquipStar8DressVoice, EquipStar8DressAS, vol, pitch);

    /// <summary>Plays one of up to three shouts; a princess with fewer is sometimes silent.</summary>
    void PlayShotVoice(float vol, float pitch)
    {
        if (ShotVoice.Count == 0)
            return;
        // The remainder is 0, 1 or 2 however many shouts there are. A draw of 50 gives 2, which is
        // silent with two shouts loaded.
        var i = Rand.Aside.Range(1, 100) % 3;
        // The position also makes the key, and the two agree as long as the shot columns are
        // filled from shot_1 on without a gap.
        if (ShotVoice.Count > i)
            PlayVoice(ShotVoice[i], "ShotVoice_" + i, vol, pitch);
    }

    static void Play(SceneObject? obj, AudioSource? source, float vol, float pitch)
    {
        // The source only carries the clip; volume and pitch go to the sound manager, which does
        // the playing.
        if (obj != null && source != null && QorSoundManager2.Instance is { } sounds)
            sounds.PlayVoice(source.Clip, vol, pitch);
    }
}

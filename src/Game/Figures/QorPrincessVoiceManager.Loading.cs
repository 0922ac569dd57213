/*
 * Loads the princess's voices, slot by slot, into objects below this one. InitData must run first,
 * since without its tables the loaders end without a clip. A dress leads through the first table
 * to a group, and the group through the second to an asset path for each slot. LoadAudioClip then
 * makes the object, registers it through Keep and waits for the clip. Loading for a new dress
 * first removes the voices of the last one, while those of the kick, the friend and the eight-star
 * dresses are replaced on their own.
 */
using System.Collections;

namespace Vantoria.Game.Figures;

// Which voices there are is told by the dress: it has a group, and the group a clip for each moment.
public partial class QorPrincessVoiceManager
{
    const int BattleStart = 1, FirstShot = 2, LastShot = 4;

    /// <summary>
    /// Slots, which index objectName. Those from 9 on lie beyond keyName, so LoadAudioClip gives
    /// them the column of another slot.
    /// </summary>
    const int GetKickVoiceObjectNameIndex = 0, PrincessSkillkeyNameIndex = 8, FrinedPrincessSkillObjectNameIndex = 9,
        GetStart8DressObjectNameIndex = 10,
        EquipStart8DressObjectNameIndex = 11;

    const string NoVoice = "none";

    /// <summary>
    /// Columns of the voice table, in the order of slots 0 to 8.
    /// </summary>
    readonly string[] keyName =
        ["kick_button", "battle_start", "shot_1", "shot_2", "shot_3", "battle_win", "battle_lose", "battle_continue", "princess_skill"];

    /// <summary>
    /// The dress asked for last, with or without voices. It starts at 0, so a first request for
    /// dress 0 loads nothing.
    /// </summary>
    int SelectDressID;
    bool NoDataReadingProblemFlag;

    QorTableData? tdata, vdata;

    /// <summary>Initializes the voices; call it once the tables are loaded.</summary>
    public void InitData()
    {
        (tdata, vdata) = (Tables.GetTableData("mst_princess_datas"), Tables.GetTableData("princess_voice_group_datas"));
        // True means that the tables can be used, in spite of the name.
        NoDataReadingProblemFlag = vdata != null && tdata != null && tdata.ContainsKey("voice_id");
    }

    public IEnumerator LoadAllPrincessVoice(int dress)
    {
        if (!NoDataReadingProblemFlag || dress == SelectDressID)
            yield break;
        // Set before anything loads, because an older run compares it with its own dress and stops
        // before its next slot.
        SelectDressID = dress;
        // Comes before the check, so that a dress without voices is silent and does not keep those
        // of the last one.
        InitVoiceData();
        if (!CheckNoDataProblem(dress, out var group))
            yield break;
        // Another dress may be asked for while this one's clips arrive.
        for (var slot = BattleStart; slot <= PrincessSkillkeyNameIndex && SelectDressID == dress; slot++)
            yield return LoadAudioClip(slot, group);
    }

    public IEnumerator LoadKickVoice()
    {
        // The 0 passed as group below has no effect, since this slot has a fixed path.
        InitKickVoiceData();
        yield return LoadAudioClip(GetKickVoiceObjectNameIndex, 0);
    }

    public IEnumerator LoadGetStar8DressVoice()
    {
        InitGetStart8DressData();
        yield return LoadAudioClip(GetStart8DressObjectNameIndex, 0);
    }

    public IEnumerator LoadEquipStar8DressVoice()
    {
        InitEquipStart8DressData();
        yield return LoadAudioClip(EquipStart8DressObjectNameIndex, 0);
    }

    public IEnumerator LoadFriendPrincessVoice(int dress)
    {
        InitFriendVoiceData();
        if (NoDataReadingProblemFlag && CheckNoDataProblem(dress, out var group))
            yield return LoadAudioClip(FrinedPrincessSkillObjectNameIndex, group);
    }

    /// <summary>Removes all voices that depend on the dress; the kick's stays.</summary>
    void InitVoiceData()
    {
        foreach (var voice in (ReadOnlySpan<SceneObject?>)[BattleStartVoice, BattleWinVoice, BattleLoseVoice,
            BattleContinueVoice, PrincessSkillVoice])
            Destroy(voice);
        foreach (var voice in ShotVoice)
            Destroy(voice);
        ShotVoice.Clear();
        // This silences the old dress: the fields still refer to the removed objects, but
        // PlayVoice no longer finds a source by name.
        id2src.Clear();
        // Clearing took the kick's entry as well, so it is put back from the object that stayed.
        if (KickButtonVoice != null && KickButtonVoice.Get<AudioSource>() is { } kick)
            id2src[objectName[GetKickVoiceObjectNameIndex]] = kick;
    }

    void InitKickVoiceData() => Destroy(KickButtonVoice);

    void InitFriendVoiceData() => Destroy(FriendPrincessSkillVoice);

    void InitGetStart8DressData() => Destroy(GetStar8DressVoice);

    void InitEquipStart8DressData() => Destroy(EquipStar8DressVoice);

    /// <summary>
    /// True when the dress leads to a group that the voice table has.
    /// </summary>
    bool CheckNoDataProblem(int dress, out int groupID)
    {
        groupID = tdata == null ? 0 : tdata.GetIntFromId(dress, "voice_id");
        return vdata != null && vdata.ContainsId(groupID);
    }

    IEnumerator LoadAudioClip(int slot, int group)
    {
        // Some slots share a column.
        var column = keyName[slot switch
        {
            FrinedPrincessSkillObjectNameIndex => PrincessSkillkeyNameIndex,
            GetStart8DressObjectNameIndex or EquipStart8DressObjectNameIndex => GetKickVoiceObjectNameIndex,
            _ => slot,
        }];
        // Holds for fixed paths too: without the column kick_button, slots 0, 10 and 11 load
        // nothing.
        if (vdata == null || !vdata.ContainsKey(column))
            yield break;
        var path = slot switch
        {
            GetStart8DressObjectNameIndex => "P_Skill_voice_015",
            EquipStart8DressObjectNameIndex or GetKickVoiceObjectNameIndex => "P_BattleStart_voice_001",
            _ => vdata.GetStringFromId(group, column),
        };
        // No object is made for such a slot, so it gets no entry in id2src.
        if (path is null or "" or NoVoice)
            yield break;

        var voice = new SceneObject(objectName[slot]);
        voice.Transform.SetParent(Transform, keepWorld: false);
        var source = voice.Add<AudioSource>();
        // Registered before the wait, so that a change of dress can remove a voice that is still
        // loading.
        Keep(slot, voice, source);
        var patches = QorPatchManager.Instance;
        yield return patches.WaitLoadAssetBundleObject(voice, path, true);
        // The voice may have been destroyed during the wait, and the asset may be missing or no
        // clip.
        if (source != null && patches.GetAssetBundleObject(voice, path) is AudioClip clip)
            source.Clip = clip;
    }

    void Keep(int slot, SceneObject voice, AudioSource source)
    {
        switch (slot)
        {
            // This slot and the next two return early: their sources live in fields of their own,
            // out of reach of id2src.Clear.
            case FrinedPrincessSkillObjectNameIndex:
                (FriendPrincessSkillVoice, FriendPrincessSkillAS) = (voice, source);
                return;
            case GetStart8DressObjectNameIndex:
                (GetStar8DressVoice, GetStar8DressAS) = (voice, source);
                return;
            case EquipStart8DressObjectNameIndex:
                (EquipStar8DressVoice, EquipStar8DressAS) = (voice, source);
                return;
            // Slot 3, for example, joins the list here and is entered below as "ShotVoice_1".
            case >= FirstShot and <= LastShot:
                ShotVoice.Add(voice);
                break;
            case GetKickVoiceObjectNameIndex:
                KickButtonVoice = voice;
                break;
            case BattleStart:
                BattleStartVoice = voice;
                break;
            // Slots 5 to 7 follow the order of keyName, not the numbers of VOICE_TYPE.
            case 5:
                BattleWinVoice = voice;
                break;
            case 6:
                BattleLoseVoice = voice;
                break;
            case 7:
                BattleContinueVoice = voice;
                break;
            case PrincessSkillkeyNameIndex:
                PrincessSkillVoice = voice;
                break;
        }
        // Assigned rather than added, since a kick voice loaded again finds its old entry still
        // there.
        id2src[objectName[slot]] = source;
    }
}

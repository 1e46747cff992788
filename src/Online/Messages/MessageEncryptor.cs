/*
 * Adds a static DecodeMsg to Encryptor, with which HttpDelegate.Open reads its answers.
 */
namespace Fair.Game.Online;

public static class MessageEncryptor
{
    extension(Encryptor)
    {
        /// <summary>The message in a frame of the server.</summary>
        public static ReceiveMsg DecodeMsg(byte[] bytes, IEncryptor encryptor)
        {
            var msg = QevUtils.D2O<ReceiveMsg>(encryptor.Decrypt(bytes)) ?? throw new FormatException("The message is no document");
            // Lower case lets commands be compared whatever case the server used.
            msg.cmd = msg.cmd?.ToLowerInvariant();
            return msg;
        }
    }
}

<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>VCMotivoFallo</name>
    <message>
        <source>El servidor no ha confirmado los cambios: no se sabe si están guardados. Compruébelo cuando vuelva a responder.</source>
        <translation>The server has not confirmed the changes: it is not known whether they are saved. Check when it responds again.</translation>
    </message>
    <message>
        <source>El servidor no responde. Vuelva a intentarlo cuando esté disponible.</source>
        <translation>The server is not responding. Try again when it is available.</translation>
    </message>
    <message>
        <source>Su sesión en el servidor ha terminado. Para seguir, entre otra vez en el programa.</source>
        <translation>Your session on the server has ended. To go on, log in to the program again.</translation>
    </message>
</context>
<context>
    <name>VCMainSucursalRun</name>
    <message>
        <source>Esperando a que el servidor confirme los cambios...</source>
        <translation>Waiting for the server to confirm the changes...</translation>
    </message>
    <message>
        <source>Cancelar</source>
        <translation>Cancel</translation>
    </message>
</context>
</TS>

<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="zh_CN" sourcelanguage="es">
<context>
    <name>VCMotivoFallo</name>
    <message>
        <source>El servidor no ha confirmado los cambios: no se sabe si están guardados. Compruébelo cuando vuelva a responder.</source>
        <translation>服务器尚未确认更改：无法确定是否已保存。请在服务器恢复响应后检查。</translation>
    </message>
    <message>
        <source>El servidor no responde. Vuelva a intentarlo cuando esté disponible.</source>
        <translation>服务器无响应。请在其可用时重试。</translation>
    </message>
    <message>
        <source>Su sesión en el servidor ha terminado. Para seguir, entre otra vez en el programa.</source>
        <translation>您在服务器上的会话已结束。要继续工作，请重新登录程序。</translation>
    </message>
</context>
<context>
    <name>VCMainSucursalRun</name>
    <message>
        <source>Esperando a que el servidor confirme los cambios...</source>
        <translation>正在等待服务器确认更改...</translation>
    </message>
    <message>
        <source>Cancelar</source>
        <translation>取消</translation>
    </message>
</context>
</TS>

<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="zh_CN" sourcelanguage="es">
    <context>
    <name>VCVentanaCliente</name>
    <message>
        <source>P&amp;rocesos, colas y servicios</source>
        <translation>过程、队列和服务(&amp;R)</translation>
    </message>
    <message>
        <source>Caché de &amp;fichas...</source>
        <translation>记录缓存(&amp;H)...</translation>
    </message>
    <message>
        <source>Hay procesos en segundo plano. El programa se cerrará cuando terminen.</source>
        <translation>有过程正在后台运行。程序将在它们结束后关闭。</translation>
    </message>
    <message>
        <source>Si los detiene se deshará lo que tengan a medias, y los que esperan en una cola no se ejecutarán.</source>
        <translation>如果停止它们，未完成的工作将被撤销，队列中等待的过程将不会执行。</translation>
    </message>
    <message>
        <source>&amp;Detener y salir</source>
        <translation>停止并退出(&amp;S)</translation>
    </message>
</context>
</TS>

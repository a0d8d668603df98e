<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en" sourcelanguage="es">
    <context>
    <name>VCVentanaCliente</name>
    <message>
        <source>P&amp;rocesos, colas y servicios</source>
        <translation>P&amp;rocesses, queues and services</translation>
    </message>
    <message>
        <source>Caché de &amp;fichas...</source>
        <translation>Record cac&amp;hes...</translation>
    </message>
    <message>
        <source>Hay procesos en segundo plano. El programa se cerrará cuando terminen.</source>
        <translation>Processes are running in the background. The program will close when they finish.</translation>
    </message>
    <message>
        <source>Si los detiene se deshará lo que tengan a medias, y los que esperan en una cola no se ejecutarán.</source>
        <translation>If you stop them, their unfinished work is undone, and those waiting in a queue will not run.</translation>
    </message>
    <message>
        <source>&amp;Detener y salir</source>
        <translation>&amp;Stop and quit</translation>
    </message>
</context>
</TS>

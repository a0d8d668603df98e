<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en" sourcelanguage="es">
<context>
    <name>VCMenuProcesos</name>
    <message>
        <source>Procesos sin &amp;origen</source>
        <translation>Processes without &amp;origin</translation>
    </message>
    <message>
        <source>&amp;Procesos con origen &amp;ficha</source>
        <translation>&amp;Processes on a record</translation>
    </message>
    <message>
        <source>&amp;Procesos con origen &amp;lista</source>
        <translation>Processes on a &amp;list</translation>
    </message>
</context>
</TS>

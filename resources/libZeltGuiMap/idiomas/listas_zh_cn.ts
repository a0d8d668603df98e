<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="zh_CN" sourcelanguage="es">
<context>
    <name>VCMenuProcesos</name>
    <message>
        <source>Procesos sin &amp;origen</source>
        <translation>无来源的过程(&amp;O)</translation>
    </message>
    <message>
        <source>&amp;Procesos con origen &amp;ficha</source>
        <translation>以记录为来源的过程(&amp;P)</translation>
    </message>
    <message>
        <source>&amp;Procesos con origen &amp;lista</source>
        <translation>以列表为来源的过程(&amp;L)</translation>
    </message>
</context>
</TS>

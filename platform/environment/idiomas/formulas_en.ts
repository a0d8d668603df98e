<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en" sourcelanguage="es">
<context>
    <name>Drafton</name>
    <message>
        <source>Navegador &amp;web</source>
        <translation>&amp;Web browser</translation>
    </message>
    <message>
        <source>Navegador web</source>
        <translation>Web browser</translation>
    </message>
</context>
</TS>

<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="zh_CN" sourcelanguage="es">
<context>
    <name>Drafton</name>
    <message>
        <source>Navegador &amp;web</source>
        <translation>网页浏览器(&amp;W)</translation>
    </message>
    <message>
        <source>Navegador web</source>
        <translation>网页浏览器</translation>
    </message>
</context>
</TS>

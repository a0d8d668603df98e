<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="zh_CN" sourcelanguage="es">
<context>
    <name>Drafton</name>
    <message>
        <source>Nueva &amp;tabla...</source>
        <translation>新建表(&amp;A)...</translation>
    </message>
</context>
</TS>

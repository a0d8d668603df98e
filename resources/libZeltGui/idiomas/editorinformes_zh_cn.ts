<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="zh_CN" sourcelanguage="es">
<context>
    <name>VCVERadizoDialog</name>
    <message>
        <source>Editor de informes</source>
        <translation>报表编辑器</translation>
    </message>
</context>
</TS>

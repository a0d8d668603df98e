<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="zh_CN" sourcelanguage="es">
<context>
    <name>Drafton</name>
    <message>
        <source>Arrastre un campo al formulario o al informe, o pulse Intro.</source>
        <translation>将字段拖到表单或报表上，或按回车键。</translation>
    </message>
    <message>
        <source>Elija primero una sección del informe.</source>
        <translation>请先选择报表的一个区段。</translation>
    </message>
    <message>
        <source>Abra un formulario o un informe de una tabla para ver aquí sus campos.</source>
        <translation>打开某个表的表单或报表，即可在此查看其字段。</translation>
    </message>
    <message>
        <source>Campos</source>
        <translation>字段</translation>
    </message>
</context>
</TS>

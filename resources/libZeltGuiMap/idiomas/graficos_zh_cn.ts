<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="zh_CN" sourcelanguage="es">
<context>
    <name>VCMapChartEditView</name>
    <message>
        <source>Nueva serie</source>
        <translation>新建系列</translation>
    </message>
    <message>
        <source>Gráfico</source>
        <translation>图表</translation>
    </message>
</context>
</TS>

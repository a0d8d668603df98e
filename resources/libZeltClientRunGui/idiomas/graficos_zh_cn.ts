<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="zh_CN" sourcelanguage="es">
<context>
    <name>VCGeneradorCharts</name>
    <message>
        <source>No se han podido leer las fichas del gráfico</source>
        <translation>无法读取图表的记录</translation>
    </message>
</context>
</TS>

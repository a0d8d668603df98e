<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="zh_CN" sourcelanguage="es">
<context>
    <name>Drafton</name>
    <message>
        <source>Nueva rejilla...</source>
        <translation>新建表格...</translation>
    </message>
    <message>
        <source>Nuevo gráfico...</source>
        <translation>新建图表...</translation>
    </message>
    <message>
        <source>Nuevo formulario...</source>
        <translation>新建表单...</translation>
    </message>
</context>
</TS>

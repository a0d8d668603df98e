<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="zh_CN" sourcelanguage="es">
<context>
    <name>VCMainSucursalRun</name>
    <message>
        <source>El servidor no puede calcular una fórmula con saltos de línea: %1</source>
        <translation>服务器无法计算含有换行符的公式：%1</translation>
    </message>
</context>
<context>
    <name>VCMainSucursalRunData</name>
    <message>
        <source>Leyendo fichas</source>
        <translation>正在读取记录</translation>
    </message>
    <message>
        <source>Ordenando claves</source>
        <translation>正在排序键</translation>
    </message>
    <message>
        <source>Indexando claves</source>
        <translation>正在为键建立索引</translation>
    </message>
    <message>
        <source>Indice %1: %2</source>
        <translation>索引 %1：%2</translation>
    </message>
    <message>
        <source>Reparando contenedor</source>
        <translation>正在修复容器</translation>
    </message>
    <message>
        <source>Reparando área de datos</source>
        <translation>正在修复数据区</translation>
    </message>
    <message>
        <source>Cancelar</source>
        <translation>取消</translation>
    </message>
    <message>
        <source>Regeneración de índices</source>
        <translation>重建索引</translation>
    </message>
    <message>
        <source>Tabla %1</source>
        <translation>表 %1</translation>
    </message>
    <message>
        <source>Regeneración de datos</source>
        <translation>重建数据</translation>
    </message>
    <message>
        <source>Regeneración de indice complejo</source>
        <translation>重建复合索引</translation>
    </message>
    <message>
        <source>Indice %1</source>
        <translation>索引 %1</translation>
    </message>
</context>
</TS>

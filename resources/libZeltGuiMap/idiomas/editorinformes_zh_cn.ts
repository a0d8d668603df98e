<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="zh_CN" sourcelanguage="es">
<context>
    <name>VCVERadizoDatasourceControl</name>
    <message>
        <source>Identificador para tabla de Korlan</source>
        <translation>Korlan 表标识符</translation>
    </message>
    <message>
        <source>Padre del origen de datos</source>
        <translation>父数据源</translation>
    </message>
    <message>
        <source>Proceso del origen de datos</source>
        <translation>数据源的过程</translation>
    </message>
    <message>
        <source>.Ninguna</source>
        <translation>.无</translation>
    </message>
    <message>
        <source>.Ninguno</source>
        <translation>.无</translation>
    </message>
    <message>
        <source>Campo ordenación %1</source>
        <translation>排序字段 %1</translation>
    </message>
</context>
<context>
    <name>VCVERadizoDlgModificador</name>
    <message>
        <source>Origen de datos</source>
        <translation>数据源</translation>
    </message>
    <message>
        <source>Proceso</source>
        <translation>过程</translation>
    </message>
    <message>
        <source>Gráfico</source>
        <translation>图表</translation>
    </message>
    <message>
        <source>.Ninguno</source>
        <translation>.无</translation>
    </message>
</context>
</TS>

<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="zh_CN" sourcelanguage="es">
<context>
    <name>VCProcesadorListaDatos</name>
    <message>
        <source>Modificar campo en %1 %2</source>
        <translation>修改 %1 个%2的字段</translation>
    </message>
    <message>
        <source>La transacción %1 ha sido deshecha</source>
        <translation>事务 %1 已被撤销</translation>
    </message>
</context>
</TS>

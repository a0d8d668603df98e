<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="zh_CN" sourcelanguage="es">
<context>
    <name>VCProcesador</name>
    <message>
        <source>El valor %1 no cabe en el campo %2 de %3, que conserva el que tenía</source>
        <translation>值 %1 超出 %3 的字段 %2 的容量，该字段保留原值</translation>
    </message>
</context>
</TS>

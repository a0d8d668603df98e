<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="zh_CN" sourcelanguage="es">
    <context>
    <name>VCReglasRegistro</name>
    <message>
        <source>Código desbordado en tabla en memoria: %1</source>
        <translation>内存表中的代码溢出：%1</translation>
    </message>
    <message>
        <source>Código submaestro desbordado en tabla en memoria: Tabla=%1 Maestro=%2</source>
        <translation>内存表中的子主表代码溢出：表=%1 主记录=%2</translation>
    </message>
</context>
</TS>

<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
    <context>
    <name>VCReglasRegistro</name>
    <message>
        <source>Código desbordado en tabla en memoria: %1</source>
        <translation>Code overflow in in-memory table: %1</translation>
    </message>
    <message>
        <source>Código submaestro desbordado en tabla en memoria: Tabla=%1 Maestro=%2</source>
        <translation>Submaster code overflow in in-memory table: Table=%1 Master=%2</translation>
    </message>
</context>
</TS>

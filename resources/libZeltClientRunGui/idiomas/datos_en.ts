<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en" sourcelanguage="es">
<context>
    <name>VCMainSucursalRun</name>
    <message>
        <source>El servidor no puede calcular una fórmula con saltos de línea: %1</source>
        <translation>The server can&apos;t compute a formula with line breaks: %1</translation>
    </message>
</context>
<context>
    <name>VCMainSucursalRunData</name>
    <message>
        <source>Leyendo fichas</source>
        <translation>Reading records</translation>
    </message>
    <message>
        <source>Ordenando claves</source>
        <translation>Sorting keys</translation>
    </message>
    <message>
        <source>Indexando claves</source>
        <translation>Indexing keys</translation>
    </message>
    <message>
        <source>Indice %1: %2</source>
        <translation>Index %1: %2</translation>
    </message>
    <message>
        <source>Reparando contenedor</source>
        <translation>Repairing the container</translation>
    </message>
    <message>
        <source>Reparando área de datos</source>
        <translation>Repairing the data area</translation>
    </message>
    <message>
        <source>Cancelar</source>
        <translation>Cancel</translation>
    </message>
    <message>
        <source>Regeneración de índices</source>
        <translation>Rebuilding indexes</translation>
    </message>
    <message>
        <source>Tabla %1</source>
        <translation>Table %1</translation>
    </message>
    <message>
        <source>Regeneración de datos</source>
        <translation>Rebuilding data</translation>
    </message>
    <message>
        <source>Regeneración de indice complejo</source>
        <translation>Rebuilding a complex index</translation>
    </message>
    <message>
        <source>Indice %1</source>
        <translation>Index %1</translation>
    </message>
</context>
</TS>

<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<!-- Where a source text is in English, misspelt, or shares its Alt letter with its neighbour: customers translate by them as they are. Kept by hand. -->
<TS version="2.1" language="es" sourcelanguage="es">
<context>
    <name>VTextEdit</name>
    <message>
        <source>Alineacion</source>
        <translation>Alineación</translation>
    </message>
</context>
</TS>

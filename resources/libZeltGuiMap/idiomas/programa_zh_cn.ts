<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="zh_CN" sourcelanguage="es">
<context>
    <name>VCInstanciasSelectModel</name>
    <message>
        <source>Nombre</source>
        <translation>名称</translation>
    </message>
</context>
<context>
    <name>VCCalculadoraWidget</name>
    <message>
        <source>Borrar</source>
        <translation>清除</translation>
    </message>
    <message>
        <source>Borrar todo</source>
        <translation>全部清除</translation>
    </message>
    <message>
        <source>Raíz</source>
        <translation>开方</translation>
    </message>
    <message>
        <source>+</source>
        <translation>+</translation>
    </message>
    <message>
        <source>-</source>
        <translation>-</translation>
    </message>
    <message>
        <source>×</source>
        <translation>×</translation>
    </message>
    <message>
        <source>÷</source>
        <translation>÷</translation>
    </message>
    <message>
        <source>±</source>
        <translation>±</translation>
    </message>
    <message>
        <source>&lt;--</source>
        <translation>&lt;--</translation>
    </message>
    <message>
        <source>MC</source>
        <translation>MC</translation>
    </message>
    <message>
        <source>MR</source>
        <translation>MR</translation>
    </message>
    <message>
        <source>MS</source>
        <translation>MS</translation>
    </message>
    <message>
        <source>M+</source>
        <translation>M+</translation>
    </message>
    <message>
        <source>x²</source>
        <translation>x²</translation>
    </message>
    <message>
        <source>%</source>
        <translation>%</translation>
    </message>
    <message>
        <source>1/x</source>
        <translation>1/x</translation>
    </message>
    <message>
        <source>=</source>
        <translation>=</translation>
    </message>
    <message>
        <source>####</source>
        <translation>####</translation>
    </message>
</context>
<context>
    <name>VCDlgCreditos</name>
    <message>
        <source>Créditos de %1</source>
        <translation>%1 的鸣谢</translation>
    </message>
</context>
<context>
    <name>VCDlgAcercaDe</name>
    <message>
        <source>Acerca de Korlan %1</source>
        <translation>关于 Korlan %1</translation>
    </message>
    <message>
        <source>Aceptar</source>
        <translation>确定</translation>
    </message>
    <message>
        <source>Créditos</source>
        <translation>鸣谢</translation>
    </message>
    <message>
        <source>&lt;font color=&apos;#808080&apos;&gt;© Korlan %1. Todos los derechos reservados. Korlan es una marca de su titular.&lt;br/&gt;&lt;br/&gt;Página web: &lt;a href=&apos;https://korlan.example&apos; target=&quot;_blank&quot;&gt;&lt;font color=&apos;#FF0000&apos;&gt;korlan.example&lt;/font&gt;&lt;/a&gt;&lt;/font&gt;</source>
        <translation>&lt;font color=&apos;#808080&apos;&gt;© Korlan %1. 保留所有权利。Korlan 是其所有者的商标。&lt;br/&gt;&lt;br/&gt;主页： &lt;a href=&apos;https://korlan.example&apos; target=&quot;_blank&quot;&gt;&lt;font color=&apos;#FF0000&apos;&gt;korlan.example&lt;/font&gt;&lt;/a&gt;&lt;/font&gt;</translation>
    </message>
    <message>
        <source>Advertencia: este programa está protegido por las leyes de propiedad intelectual. No puede copiarse ni distribuirse, en todo o en parte, fuera de lo que permite su licencia.</source>
        <translation>警告：本程序受版权法保护。除许可证允许的范围外，不得全部或部分复制或分发。</translation>
    </message>
    <message>
        <source>&lt;body bgcolor=#EFEFEF&gt;&lt;font color=&apos;#606060&apos;&gt; Información del sistema:&lt;br&gt; Versión de Korlan: &lt;b&gt;%1&lt;/b&gt;&lt;br&gt; Versión de Qt: &lt;b&gt;%2&lt;/b&gt;&lt;br&gt; Sistema operativo: &lt;b&gt;%3&lt;/b&gt;&lt;br&gt; Arquitectura Korlan: &lt;b&gt;%4 bits&lt;/b&gt;&lt;br&gt; Memoria total del sistema: &lt;b&gt;%5 Mb&lt;/b&gt;&lt;br&gt; Porcentaje memoria ocupada: &lt;b&gt;%6%&lt;/b&gt;&lt;br&gt;%7&lt;/font&gt;&lt;/body&gt;</source>
        <translation>&lt;body bgcolor=#EFEFEF&gt;&lt;font color=&apos;#606060&apos;&gt; 系统信息：&lt;br&gt; Korlan 版本： &lt;b&gt;%1&lt;/b&gt;&lt;br&gt; Qt 版本： &lt;b&gt;%2&lt;/b&gt;&lt;br&gt; 操作系统： &lt;b&gt;%3&lt;/b&gt;&lt;br&gt; Korlan 架构： &lt;b&gt;%4 位&lt;/b&gt;&lt;br&gt; 内存总量： &lt;b&gt;%5 Mb&lt;/b&gt;&lt;br&gt; 内存占用率： &lt;b&gt;%6%&lt;/b&gt;&lt;br&gt;%7&lt;/font&gt;&lt;/body&gt;</translation>
    </message>
    <message>
        <source>Huella digital (SHA1): %1&lt;br/&gt;</source>
        <translation>指纹 (SHA1)： %1&lt;br/&gt;</translation>
    </message>
    <message>
        <source>Huella digital (MD5): %1&lt;br/&gt;</source>
        <translation>指纹 (MD5)： %1&lt;br/&gt;</translation>
    </message>
    <message>
        <source>Huella digital (SHA256): %1&lt;br/&gt;</source>
        <translation>指纹 (SHA256)： %1&lt;br/&gt;</translation>
    </message>
    <message>
        <source>Fecha de vigencia: %1&lt;br/&gt;</source>
        <translation>生效日期： %1&lt;br/&gt;</translation>
    </message>
    <message>
        <source>Fecha de caducidad: %1&lt;br/&gt;</source>
        <translation>到期日期： %1&lt;br/&gt;</translation>
    </message>
    <message>
        <source>Emisor: %1&lt;br/&gt;</source>
        <translation>颁发者： %1&lt;br/&gt;</translation>
    </message>
    <message>
        <source>Sujeto: %1&lt;br/&gt;</source>
        <translation>主体： %1&lt;br/&gt;</translation>
    </message>
    <message>
        <source>Version: %1&lt;br/&gt;</source>
        <translation>版本： %1&lt;br/&gt;</translation>
    </message>
    <message>
        <source>Encriptación: %1&lt;br/&gt;Protocolo: %2&lt;br/&gt;Bits soportados: %3&lt;br/&gt;Bits usados: %4&lt;br/&gt;</source>
        <translation>加密：%1&lt;br/&gt;协议：%2&lt;br/&gt;支持的位数：%3&lt;br/&gt;使用的位数：%4&lt;br/&gt;</translation>
    </message>
    <message>
        <source>La cadena de certificados del host con la huella digital SHA1 %1 puede no ser de plena confianza:</source>
        <translation>SHA1 指纹为 %1 的主机证书链可能不完全可信：</translation>
    </message>
    <message>
        <source>Parámetros TLS/SSL:&lt;br/&gt;</source>
        <translation>TLS/SSL 参数：&lt;br/&gt;</translation>
    </message>
    <message>
        <source>Certificado TLS/SSL:&lt;br/&gt;&lt;b&gt;%7&lt;/b&gt;</source>
        <translation>TLS/SSL 证书：&lt;br/&gt;&lt;b&gt;%7&lt;/b&gt;</translation>
    </message>
</context>
</TS>

Pod::Spec.new do |s|
  s.name = 'KyvoStatusIcons'
  s.version = '1.0.0'
  s.summary = 'Lets the app say how clock and battery are drawn over it'
  s.homepage = 'https://www.kyvo.example'
  s.license = { :type => 'Proprietary' }
  s.author = 'Kyvo'
  s.source = { :path => '.' }
  s.platforms = { :ios => '16.4' }
  s.source_files = '*.m'
end
